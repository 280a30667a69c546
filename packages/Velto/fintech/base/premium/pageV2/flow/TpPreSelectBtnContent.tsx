/*
 * Lays out the bar for paying with a UPI app: the app and the pay button in the upper row, the
 * terms and the price in the lower one. It holds no state and selects nothing from the store;
 * texts, presses and the remaining time all come in as props. While the app is being looked for,
 * two shimmers take the place of the upper row, and the lower row stays usable.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Shimmer } from '@tavreno/common/ui/dark/Shimmer';
import { KitImage, type KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Buttons, SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { flowStrings } from './flowStrings';
import { TpV2PreSelectBtn } from './TpV2PreSelectBtn';

/**
 * The app's name and icon are read only when isLoader is false, so the caller may pass an empty
 * name and no icon until then.
 */
interface TpPreSelectBtnContentProps {
  upiAppName: string;
  upiAppIcon?: KitImageSource;
  buttonName: string;
  onCtaPress: () => void;
  /**
   * May hold two lines, the price and a note on the add-on, and is therefore drawn without a line
   * limit.
   */
  gstBtnTitle: string;
  gstOnPress: () => void;
  tncBtnTitle: string;
  /**
   * Like gstOnPress, it works during loading too, since the footer lies outside the loading
   * branch.
   */
  tncOnPress: () => void;
  /** Of the discount, in seconds. */
  timeLeft?: SharedValue<number>;
  /** The UPI app is still being looked for. */
  isLoader: boolean;
}

/** Offers to pay right away with a UPI app of the phone. */
export const TpPreSelectBtnContent = (props: TpPreSelectBtnContentProps) => {
  // The remaining time goes straight to the pay button, which leaves out its pill when there is
  // none.
  const { upiAppName, upiAppIcon, buttonName, onCtaPress, timeLeft, isLoader } = props;
  const { gstBtnTitle, gstOnPress, tncBtnTitle, tncOnPress } = props;
  return (
    <View style={styles.content}>
      <View style={styles.row}>
        {isLoader ? (
          <>
            <Shimmer style={styles.loader} />
            <Shimmer style={styles.loader} />
          </>
        ) : (
          <>
            <View accessible style={styles.app}>
              <KitImage resizeMode="contain" source={upiAppIcon} style={styles.icon} />
              <View style={styles.names}>
                <View style={styles.label}>
                  <BaseText look={styles.quiet}>{flowStrings.payWith}</BaseText>
                  <ChevronDown color={Generic.white60} size={12} />
                </View>
                <BaseText look={styles.name} numberOfLines={1}>
                  {upiAppName}
                </BaseText>
              </View>
            </View>
            <TpV2PreSelectBtn onPress={onCtaPress} timeLeft={timeLeft} title={buttonName} />
          </>
        )}
      </View>
      <View style={styles.footer}>
        <PressArea hitSlop={12} onPress={tncOnPress} testID="tpV2Terms">
          <BaseText look={styles.link}>{tncBtnTitle}</BaseText>
        </PressArea>
        <PressArea hitSlop={12} onPress={gstOnPress} style={styles.price} testID="tpV2PreSelectPrice">
          <BaseText look={styles.priceText}>{gstBtnTitle}</BaseText>
          <Info color={Generic.white60} size={12} />
        </PressArea>
      </View>
    </View>
  );
};

/**
 * The row's minimum height equals that of the loaders, 40, so the bar keeps its height when the
 * app takes their place. The app may fill at most 45% of the row, which leaves the rest to the
 * button; a long app name is cut to one line. In the footer only the price shrinks, so a long
 * price wraps while the terms keep their width.
 */
const styles = StyleSheet.create({
  content: { gap: 16 },
  row: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 20,
  },
  loader: { width: 100, height: 40 },
  app: { maxWidth: '45%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20, borderRadius: 5, backgroundColor: Generic.white20 },
  names: { flexShrink: 1 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  quiet: { ...SubTitles.s12_400, color: Generic.white60 },
  name: { ...Titles.t12_500, color: Generic.white100 },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  link: { ...Buttons.b12_400_u, color: Generic.white60 },
  price: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  priceText: { ...Buttons.b12_400_u, flexShrink: 1, color: Generic.white60, textAlign: 'right' },
});
