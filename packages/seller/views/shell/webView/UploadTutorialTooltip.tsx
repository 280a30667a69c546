/*
 * Covers the screen with a window that points to the tutorial button, and records in the store
 * that it has been seen. The window's own closing and the button both run the same close.
 * SellerWebViewScreen reads the count and the flag written here to decide whether to mount it, so
 * the two must stay in step.
 */
import { useState } from 'react';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { ModalWindow } from '@tavreno/common/ui/sheets/ModalWindow';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import {
  HomeSelectors,
  setListingUploadTooltipShown,
  setUploadListingTooltipShownCount,
} from '../../shared/home';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';

const { TUTORIAL, LEARN_HOW_TO_UPLOAD_LISTINGS, OK_GOT_IT } = SELLER_CONSTANTS;

/** Points at the button that shows how to post a property. */
export const UploadTutorialTooltip = () => {
  const dispatch = useSellerDispatch();
  const count = useSellerSelector(HomeSelectors.getUploadListingTooltipCount);
  // Starts visible: whether the tooltip is due has been decided by whoever mounts it.
  const [isVisible, setVisible] = useState(true);
  const close = (): void => {
    // Hides the window by local state, so it goes even where the parent keeps it mounted.
    setVisible(false);
    // Adds to the count read at render. From 2 it goes to 3, which reaches TOOLTIP_LIMIT and ends
    // the showings for good, as long as the count is kept.
    dispatch(setUploadListingTooltipShownCount(count + 1));
    // Keeps the tooltip from coming back while the flag stays set, even with showings left.
    dispatch(setListingUploadTooltipShown(true));
  };
  return (
    <ModalWindow animationType="fade" onClose={close} statusBarTranslucent transparent visible={isVisible}>
      <View style={styles.disc}>
        <View style={styles.chip}>
          <CirclePlay color={COLORS.white} size={16} />
          <BaseText look={styles.tutorial}>{TUTORIAL}</BaseText>
        </View>
        <BaseText look={styles.text}>{LEARN_HOW_TO_UPLOAD_LISTINGS}</BaseText>
        <ActionButton
          backgroundColor={COLORS.white}
          containerStyle={styles.button}
          onPress={close}
          title={OK_GOT_IT}
          titleColor={COLORS.purple}
        />
      </View>
    </ModalWindow>
  );
};

/**
 * The disc is a circle, as 191 is half of 382. It reaches 108 above the window and 124 past its
 * right edge, so 274 by 258 remain in view. The paddings place the content in that part: 128 puts
 * it 20 below the top, 140 ends it 16 from the right edge, and 382 - 56 - 140 leaves 186 for the
 * text. Change the offsets and paddings together.
 */
const styles = StyleSheet.create({
  // Most of it lies beyond the corner: what it says stands in the rest.
  disc: {
    position: 'absolute',
    top: -108,
    right: -124,
    width: 382,
    height: 382,
    borderRadius: 191,
    opacity: 0.96,
    rowGap: 16,
    alignItems: 'flex-start',
    paddingTop: 128,
    paddingLeft: 56,
    paddingRight: 140,
    backgroundColor: COLORS.purple10,
  },
  chip: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', columnGap: 6 },
  tutorial: { ...TEXT_STYLES.body, color: COLORS.white, textDecorationLine: 'underline' },
  text: { ...TEXT_STYLES.heading, color: COLORS.white },
  button: { height: 40, borderRadius: 8, paddingHorizontal: 20 },
});
