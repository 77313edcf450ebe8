const preset = require('jest-expo/jest-preset')

// These packages are plain ES modules, which jest must translate first.
const translated = '(?!@formatjs|@shopify|intl-messageformat|qr/|'

module.exports = {
  preset: 'jest-expo',
  roots: ['<rootDir>/src', '<rootDir>/sandbox', '<rootDir>/scripts'],
  testMatch: ['**/*.test.{ts,tsx}'],
  testTimeout: 60_000, // The first drawing of a large tree takes long while builds and browsers run beside the tests.
  setupFilesAfterEnv: ['<rootDir>/jest.setup.js'],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) => pattern.replace('(?!', translated)),
}
