/*
 * Lists the additional benefits in a bottom sheet, each with its icon, text and optional chips,
 * above a fixed buy bar. The list comes from the caller, and an empty one draws no sheet even
 * while visible is true. The sheet is closed in two ways: by its own onClose, or by the buy bar
 * through the sheet's handle, which takes a callback along.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { HEADINGS } from '@tavreno/common/shared/strings/HEADINGS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Captions, SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import type { AdditionalBenefit } from '../kit/planPageTypes';
import { PlanSheet, type PlanSheetHandle } from '../kit/PlanSheet';
import type { TpAllBenefitsModalProps } from '../kit/planSheets';
import { TpEmojiIcon } from '../kit/TpEmojiIcon';
import { TpFloatingBuyBar } from '../kit/TpFloatingBuyBar';

/**
 * One benefit with its chips. Here info must be an array, since its length is read without a
 * check; an empty one leaves out the chip row and its gap. Chips are keyed by name and their icons
 * by link, so these should not repeat within one benefit or one chip.
 */
const TpLabelBenefit = ({ item: { benefit, icon, info } }: { item: AdditionalBenefit }) => (
  <View style={styles.row}>
    <View style={styles.holder}>
      <KitImage resizeMode="contain" source={icon} style={styles.icon} />
    </View>
    <View style={styles.texts}>
      <BaseText look={styles.text}>{benefit}</BaseText>
      {info.length > 0 && (
        <View style={styles.chips}>
          {info.map(({ name, icons }) => (
            <View key={name} style={styles.chip}>
              {icons.map((url) => (
                <TpEmojiIcon key={url} size={16} url={url} />
              ))}
              <BaseText look={styles.name}>{name}</BaseText>
            </View>
          ))}
        </View>
      )}
    </View>
  </View>
);

/** What may come with the plans beside their benefits. */
export const TpAllBenefitsModal = ({ visible, onClose, additionalBenefits }: TpAllBenefitsModalProps) => {
  // Lets the footer close the sheet from inside. The buy bar's whenGone callback goes to close, so
  // what follows the closing is handed to the sheet rather than run by the bar at once. The
  // optional call does nothing while no sheet is mounted, and whenGone isn't passed on then.
  const sheet = useRef<PlanSheetHandle>(null);
  // Stands below useRef, as hooks must run on each render whether or not there are benefits.
  if (!additionalBenefits.length) return null;
  // The bar sits in the footer with its floating turned off, as the sheet already gives it a place
  // apart from the list. Rows are keyed by their benefit text, which should therefore be unique in
  // the list.
  return (
    <PlanSheet
      ref={sheet}
      footer={
        <TpFloatingBuyBar
          disableFloating
          isValidityText
          onCloseModal={(whenGone) => sheet.current?.close(whenGone)}
        />
      }
      onClose={onClose}
      testID="tpAllBenefitsSheet"
      visible={visible}
    >
      <BaseText accessibilityRole="header" look={styles.title}>
        {HEADINGS.ADDITIONAL_BENEFITS}
      </BaseText>
      {additionalBenefits.map((item) => (
        <TpLabelBenefit key={item.benefit} item={item} />
      ))}
    </PlanSheet>
  );
};

/**
 * The title keeps 30 free on its right, as the text in RmInfoModal does. The text block takes the
 * width left by the 36 wide icon circle, so long benefits and chips wrap inside it.
 */
const styles = StyleSheet.create({
  title: { ...Titles.t16_500, marginRight: 30, marginBottom: 20, color: COLORS.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 16 },
  holder: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: Generic.white10,
  },
  icon: { width: 20, height: 20 },
  texts: { flex: 1, gap: 6 },
  text: { ...SubTitles.s14_400, lineHeight: 18, color: COLORS.white },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: Generic.white10,
  },
  name: { ...Captions.c10_400, color: Generic.white80 },
});
