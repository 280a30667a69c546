/*
 * Draws the body of a sheet that offers a plan at a discount, with a header and a cross of its
 * own. The price, the end of the offer and the purchase come from one hook, which is handed
 * `closeModal`, so the body keeps no state itself. The exported sheet turns off the wrapper's
 * cross and emoji by props, since the body already draws both.
 */
import X from 'lucide-react-native/icons/x';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { DropOffOffer } from './DropOffOffer';
import { purchaseStrings as texts } from './purchaseStrings';
import { TpSadEmojiHeader } from './TpSadEmojiHeader';
import { useOfferedPrice } from './useOfferedPrice';
import { withTpDropOffModal, type DropOffContentProps } from './withTpDropOffModal';

const Content = ({ closeModal }: DropOffContentProps) => {
  const { price, endsAt, buy } = useOfferedPrice(closeModal);
  // Leaves out the press event, which would otherwise reach `closeModal` as its argument.
  const onCrossClose = (): void => closeModal();
  // The hook has already run, so an early return is allowed here. The title below reads the
  // discount from the price.
  if (!price) return null;
  return (
    <View style={styles.body}>
      <DropOffOffer
        endsAt={endsAt}
        header={
          <TpSadEmojiHeader desc={texts.promiseOfferText} title={texts.offerTitle(price.offer.discount)} />
        }
        onBuy={buy}
        onLeave={onCrossClose}
        price={price}
      />
      <PressArea
        accessibilityLabel="Close"
        hitSlop={10}
        onPress={onCrossClose}
        style={styles.cross}
        testID="tpDropOffClose"
      >
        <X color={COLORS.white} size={14} />
      </PressArea>
    </View>
  );
};

/**
 * Made once for the module: a component made during a render would be a new type each time, and
 * React would mount the sheet afresh.
 */
const Sheet = withTpDropOffModal(Content);

/** The same for a plan that promises the money back. */
export const TpPromiseDropOffSheet = (props: ComponentProps<typeof Sheet>) => (
  <Sheet {...props} showClose={false} showSadEmoji={false} />
);

const styles = StyleSheet.create({
  body: {
    flexShrink: 1,
    padding: 25,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    overflow: 'hidden',
    backgroundColor: '#1E071D',
  },
  cross: {
    position: 'absolute',
    top: 16,
    right: 22,
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
