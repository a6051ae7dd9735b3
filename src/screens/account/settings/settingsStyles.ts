import { StyleSheet } from 'react-native'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'

const PICTURE = fs(50)

export const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  content: { flexGrow: 1, paddingTop: fs(20), paddingBottom: fs(12), cursor: 'auto' },

  profile: { flexDirection: 'row', alignItems: 'center', gap: fs(14), paddingHorizontal: fs(20) },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2, backgroundColor: palette.mercury },
  identity: { flex: 1, gap: fs(4) },
  nameLine: { minHeight: fs(32), flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1 },
  input: { justifyContent: 'center', paddingHorizontal: fs(10), borderRadius: fs(8), borderWidth: 1 },

  /** The rows below stay where they are while the name is edited. */
  noError: { height: 0, minHeight: 0, marginTop: 0 },

  betCard: {
    height: fs(46),
    flexDirection: 'row',
    alignItems: 'center',
    gap: fs(12),
    marginHorizontal: fs(20),
    marginVertical: fs(16),
    paddingHorizontal: fs(16),
    borderRadius: fs(12),
    backgroundColor: palette.azureRadiance,
  },
  badge: {
    minWidth: fs(24),
    height: fs(24),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: fs(6),
    borderRadius: fs(12),
    backgroundColor: palette.white,
  },
  gap: { height: fs(25) },
  line: { height: 1, marginHorizontal: fs(20), marginVertical: fs(8), backgroundColor: palette.mercury },
})

export const toInputStyle = (isValid: boolean) => [
  styles.input,
  { borderColor: isValid ? palette.azureRadiance : palette.vermilion },
]
