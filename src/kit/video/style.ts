/*
 * Styles the player and what is laid over it. The play button, the failure notice and the speed
 * button are positioned absolutely, so they don't change the player's size. The two buttons are
 * centred by placing an edge at 50% and pulling back half their size: 50 goes with margins of -25,
 * and 44 with -22. Whoever changes such a size has to change its margin too.
 */
import {createSheet} from '@/kit/theme'

/**
 * Shared by the chosen and the other speeds, so that they differ only in colour and weight. `as
 * const` keeps `center` a literal type, which text styles require.
 */
const rate = {fontSize: 14, lineHeight: 20, textAlign: 'center'} as const

export const styles = createSheet({
  view: {backgroundColor: '#000', overflow: 'hidden'},
  pressed: {opacity: 0.6},

  play: {position: 'absolute', top: '50%', left: '50%', width: 50, height: 50, marginTop: -25, marginLeft: -25},
  disc: {
    width: 50,
    height: 50,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 25,
    backgroundColor: 'rgba(0, 0, 0, .5)',
  },

  failed: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    justifyContent: 'center',
    alignItems: 'center',
    padding: 12,
    backgroundColor: '#000',
  },
  failedText: {fontSize: 14, lineHeight: 20, color: '#fff', textAlign: 'center'},
  retry: {justifyContent: 'center', height: 44, paddingHorizontal: 16},
  retryText: {
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: '#fff',
    borderRadius: 14,
    fontSize: 13,
    lineHeight: 26,
    color: '#fff',
  },

  setting: {position: 'absolute', right: 6, bottom: '50%', justifyContent: 'center', height: 44, marginBottom: -22},
  settingText: {
    paddingVertical: 5,
    borderRadius: 15,
    backgroundColor: 'rgba(0, 0, 0, .5)',
    fontSize: 14,
    lineHeight: 20,
    color: '#fff',
  },
  siderBar: {height: '100%', backgroundColor: 'rgba(128, 128, 128, .3)'},
  siderPlace: {flex: 1, justifyContent: 'center'},
  siderItem: {...rate, color: '#fff'},
  selectedSiderItem: {...rate, color: '$color_primary', fontWeight: 'bold'},
})
