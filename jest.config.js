const preset = require('jest-expo/jest-preset')

// Message formatting ships as plain ES modules, which jest must translate first.
const translated = '(?!@formatjs|intl-messageformat|qr/|'

module.exports = {
  preset: 'jest-expo',
  roots: ['<rootDir>/src', '<rootDir>/sandbox', '<rootDir>/scripts'],
  testMatch: ['**/*.test.{ts,tsx}'],
  testTimeout: 60_000, // beside builds and browsers, the first drawing of a large tree takes its time
  setupFilesAfterEnv: ['<rootDir>/jest.setup.js'],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) => pattern.replace('(?!', translated)),
}
