/*
 * Presents the gains of a mark and lets the seller finish setting it in one of two ways. Adding
 * highlights swaps this page for ADD_HIGHLIGHTS; skipping dispatches the change at once and
 * leaves. Both ways pass on the same data, the route's params plus a source that tells which mark
 * it is. One flag, isTEPro, picks the source, the colour and the title.
 */
import Check from 'lucide-react-native/icons/check';
import Star from 'lucide-react-native/icons/star';
import { StackActions } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { AppButton } from '@tavreno/common/ui/buttons/AppButton';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { HighlightsCard } from '../highlights/HighlightsCard';
import { highlightsChange } from '../highlights/highlightsChange';
import { updatedHighLights } from '../listingActions';
import type { MarkToSet } from './promotionRoutes';

const {
  ADD_HIGHLIGHTS_CTA,
  HIGHLIGHTS_SO_FAR,
  MARK_BRINGS,
  MARKED_AS_TE_PRO,
  MARKED_AS_ZIRERUZI,
  SKIP,
  SOURCE_MARK_TE_PRO,
  SOURCE_MARK_ZIRERUZI,
} = SELLER_CONSTANTS;
const { EVENT_CATEGORY, EVENT_ACTION } = Analytics;

/**
 * Colours the frame, bar and stars of the TE Pro mark; the other mark takes the accent of the
 * theme.
 */
const ORANGE = '#e8710a';

/** What a mark brings. The listing has it once its highlights are chosen, or skipped. */
export const PremiumMarkingScreen = ({ route: { params } }: { route: { params: MarkToSet } }) => {
  // Without isTEPro in the params the page is for the zireruzi mark. The highlights have no
  // default and must come as a list, if an empty one, since their length is read below.
  const { isTEPro = false, zireruziHighlights } = params;
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  // The source stands after the spread, so it replaces one that came with the params.
  const asked = { ...params, source: isTEPro ? SOURCE_MARK_TE_PRO : SOURCE_MARK_ZIRERUZI };
  const color = isTEPro ? ORANGE : ROLES.light.accent;

  // In this page's place: whoever saves is back where the marking began.
  const addHighlights = (): void => navigation.dispatch(StackActions.replace('ADD_HIGHLIGHTS', asked));
  // Dispatches before leaving, as this is the step that asks for the change. Going back by other
  // means runs none of this.
  const skip = (): void => {
    dispatch(updatedHighLights(highlightsChange(asked)));
    leaveScreen(navigation);
    // Just the zireruzi mark is tracked here, under its own PREMIER category.
    if (!isTEPro) trackEvent(EVENT_CATEGORY.PREMIER, EVENT_ACTION.HIGHLIGHTS_SKIPPED);
  };

  // The two buttons aren't equal in weight: adding highlights is the primary one, and skipping has
  // the colour of the card behind it.
  const renderFooter = () => (
    <View style={styles.footer}>
      <PrimaryButton onPress={addHighlights} testID="addMarkHighlights" title={ADD_HIGHLIGHTS_CTA} />
      <AppButton
        backgroundColor={ROLES.light.card}
        onPress={skip}
        testID="skipMarkHighlights"
        title={SKIP}
        titleColor={ROLES.light.accent}
      />
    </View>
  );
  // The text itself is the key, so the entries of MARK_BRINGS must differ from one another.
  const renderGain = (gain: string) => (
    <View key={gain} style={styles.gain}>
      <Check color={ROLES.light.success} size={20} />
      <RoleText style={styles.text}>{gain}</RoleText>
    </View>
  );
  // The stars are keyed by place because the size 28 occurs twice. The highlights so far appear
  // only if there are some, and their card opens the same page as the footer's main button.
  return (
    <Screen contentStyle={styles.page} footer={renderFooter()} testID="premiumMarking" title="">
      <View style={[styles.box, { borderColor: color }]}>
        <View style={[styles.bar, { backgroundColor: color }]} />
        <View style={styles.stars}>
          {[28, 40, 28].map((size, place) => (
            <Star key={place} color={color} fill={color} size={size} />
          ))}
        </View>
        <RoleText kind="title" style={styles.title}>
          {isTEPro ? MARKED_AS_TE_PRO : MARKED_AS_ZIRERUZI}
        </RoleText>
        {MARK_BRINGS.map(renderGain)}
      </View>
      {zireruziHighlights.length > 0 && (
        <View style={styles.highlights}>
          <RoleText kind="heading">{HIGHLIGHTS_SO_FAR}</RoleText>
          <HighlightsCard
            highlights={zireruziHighlights}
            isTEPro={isTEPro}
            onAddHighlightPress={addHighlights}
          />
        </View>
      )}
    </Screen>
  );
};

/**
 * The bar lies across the top edge of the box, and overflow hidden cuts it to the rounded corners.
 * The top padding of 24 keeps the stars clear of its height of 6.
 */
const styles = StyleSheet.create({
  page: { rowGap: 24, padding: 16 },
  box: { rowGap: 12, padding: 16, paddingTop: 24, borderWidth: 1, borderRadius: 12, overflow: 'hidden' },
  bar: { position: 'absolute', top: 0, left: 0, right: 0, height: 6 },
  stars: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', columnGap: 8 },
  title: { marginBottom: 4, textAlign: 'center' },
  gain: { flexDirection: 'row', columnGap: 10 },
  text: { flex: 1 },
  highlights: { rowGap: 12 },
  footer: { rowGap: 4, paddingHorizontal: 16, paddingVertical: 12 },
});
