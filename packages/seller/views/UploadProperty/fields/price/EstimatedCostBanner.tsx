/*
 * Shows the price range others ask, as a sentence with the range highlighted. On mounting it
 * requests an estimate, draws a stub until one is in the store, and then shows the sentence or
 * nothing. The sentence comes from a template chosen by the service, into which the range is put.
 * For land it neither asks nor draws.
 */
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import { useEffect } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { HighlightedText } from '@tavreno/common/ui/text/HighlightedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { BasicDetailsSelectors } from '../../state/BasicDetailsSelectors';
import { replaceAll } from '../../state/typedTexts';
import { fetchEstimatedPrice } from '../../state/uploadPropertyActions';
import { ESTIMATED_COST_TEMPLATE } from '../../state/uploadPropertyOptions';
import {
  getEstimatedCostConfig,
  isPropertyTypeAgriculturedOrPlotUtil,
} from '../../state/uploadPropertySelectors';

/**
 * Marks a bound that has no known price. It has to be caught before formatting, or it would be
 * shown as an amount.
 */
const UNKNOWN = -1;

/** What others ask for such a home. Nobody knows it of land. */
export const EstimatedCostBanner = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const dispatch = useSellerDispatch();
  const isLand = useSellerSelector(isPropertyTypeAgriculturedOrPlotUtil);
  const service = useSellerSelector(BasicDetailsSelectors.getLookingToBD);
  const estimate = useSellerSelector(getEstimatedCostConfig);
  // Runs on mounting and again when isLand changes, so going from land to another type requests an
  // estimate then. A new service alone doesn't trigger it.
  useEffect(() => {
    if (!isLand) dispatch(fetchEstimatedPrice());
  }, [dispatch, isLand]);

  // Stands after all the hooks, since React needs the same hooks to run on every render whatever
  // the type is.
  if (isLand) return null;
  // No estimate yet means it is still awaited. The stub shares the banner's style and its minimum
  // height of 48, so the layout hardly moves when the text comes.
  if (!estimate) {
    return (
      <Stub style={[styles.banner, style]}>
        <StubBlock height={16} radius={8} width="80%" />
      </Stub>
    );
  }
  const { minPrice, maxPrice } = estimate;
  const template = ESTIMATED_COST_TEMPLATE[service];
  // An answer can still be of no use: an empty object, one unknown bound, or a service without a
  // template. Bounds of 15000 and -1 therefore show nothing instead of half a range.
  if (isEmpty(estimate) || minPrice === UNKNOWN || maxPrice === UNKNOWN || !template) return null;
  // The same string is put into the template and given as the words to highlight, so the two
  // always match. Bounds of 15000 and 18000 give ₹15,000 - ₹18,000.
  const range = `₹${numberWithCommas(minPrice)} - ₹${numberWithCommas(maxPrice)}`;
  return (
    <View style={[styles.banner, style]} testID="uploadEstimate">
      <Lightbulb color={COLORS.orange} size={24} />
      <HighlightedText
        highlightStyle={styles.range}
        style={styles.text}
        text={replaceAll(template, { '<price-range>': range })}
        wordsToHighlight={[range]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    minHeight: 48,
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: ROLES.light.line,
    borderRadius: 85,
    backgroundColor: COLORS.lightpink4,
  },
  text: { ...TEXT_STYLES.note, flex: 1, color: ROLES.light.quiet },
  range: { ...FONTS.getFontStyle('500'), color: ROLES.light.text },
});
