import { StyleSheet } from 'react-native';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';

/** The suite's toast inside the app. */
export const toastViewStyles = StyleSheet.create({
  container: {
    position: 'absolute',
    alignSelf: 'center',
    backgroundColor: VELTO_COLORS.black0,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 14,
    marginHorizontal: 50,
    zIndex: 3,
  },
  /** Laid over `container` when there is a button at the right. */
  pContainer: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    left: 20,
    right: 20,
    paddingHorizontal: 16,
    paddingVertical: 17,
    marginHorizontal: 0,
    zIndex: 3,
    elevation: 2,
  },
  rightBtnText: { color: VELTO_COLORS.green, fontSize: 14 },
});
