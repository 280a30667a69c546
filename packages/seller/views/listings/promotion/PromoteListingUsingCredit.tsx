/*
 * Shows the credit balance, the cost and the last promotion of a listing, and promotes it on a
 * press. On mounting it asks for the cost, which comes back through a callback into local state;
 * the rest is read from the store. A press dispatches promoteListings, and the success flag in the
 * store then brings up a banner. That flag isn't kept per listing, so this component must lower it
 * again, after a while or when it goes away.
 */
import Info from 'lucide-react-native/icons/info';
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { InfoTooltip } from '../../shared/InfoTooltip';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { ListingExtraSelectors } from '../extras/listingExtras';
import { getPromotionalCreditCostForFlat, promoteListings, setPromotionStatus } from '../listingActions';
import { PromotionInfoBanner } from './PromotionInfoBanner';
import { usePromotionCredits } from './usePromotionCredits';

const {
  ALREADY_PROMOTED,
  BALANCE,
  BOOST_IMPROVE_SEARCH_RANKING,
  BOOST_LISTING_INFO,
  BOOST_NOW,
  COST,
  CREDIT,
  LAST_PROMOTED,
} = SELLER_CONSTANTS;

/** For how long it says that it went well. */
const SUCCESS_TIME = 5000;

interface KeyValueProps {
  name: string;
  value: string;
  tone?: 'text' | 'success' | 'danger';
  /**
   * Text for a tooltip. Undefined or empty means no icon, as on the cost line until a message has
   * arrived.
   */
  info?: string;
  testID: string;
}

/**
 * Boolean(info) doesn't narrow the type for the compiler, which is why the content still has a
 * fallback to an empty text.
 */
const KeyValue = ({ name, value, tone, info, testID }: KeyValueProps) => (
  <View style={styles.line}>
    <RoleText testID={testID}>
      {`${name}: `}
      <RoleText tone={tone}>{value}</RoleText>
    </RoleText>
    {Boolean(info) && (
      <InfoTooltip content={info ?? ''} label={`About: ${name}`} testID={`${testID}Info`}>
        <Info color={ROLES.light.quiet} size={12} />
      </InfoTooltip>
    )}
  </View>
);

interface PromoteListingUsingCreditProps {
  flatId: number;
  isCommercial?: boolean;
  /** One wide button at the end, in place of the small one. */
  showCtaAtBottom?: boolean;
  /** Above the wide button. */
  autoBoostText?: ReactNode;
}

/** Lifts a listing for one of the seller’s credits. */
export const PromoteListingUsingCredit = ({
  flatId,
  isCommercial = false,
  showCtaAtBottom = false,
  autoBoostText,
}: PromoteListingUsingCreditProps) => {
  const dispatch = useSellerDispatch();
  const { balance } = usePromotionCredits();
  // Read without a listing's id, unlike the two selectors below, which look up this flat.
  const hasPromoted = useSellerSelector(ListingExtraSelectors.getCreditsPromotionSuccess);
  const lastTime = useSellerSelector((state) =>
    ListingExtraSelectors.getLastPromotionTimestamp(state, flatId, isCommercial),
  );
  const isAllowed = useSellerSelector((state) =>
    ListingExtraSelectors.getShowPromoteCTA(state, flatId, isCommercial),
  );
  // Until the answer comes, or if it names no cost, the cost shows as 1 and there is no message.
  // An answer replaces the whole object: { cost: 2 } shows 2 and leaves the message undefined.
  const [{ cost = 1, message }, setCost] = useState<{ cost?: number; message?: string }>({});

  // An effect event sees the current flatId and isCommercial without making them dependencies, so
  // the effect below asks on mounting and not at each render.
  const open = useEffectEvent(() => {
    dispatch(getPromotionalCreditCostForFlat({ flatId, isCommercial, onSuccess: setCost }));
  });
  // The cleanup lowers the shared flag. Otherwise someone who leaves within the five seconds would
  // find the success banner on the next listing opened.
  useEffect(() => {
    open();
    return () => void dispatch(setPromotionStatus(false));
  }, [dispatch]);
  // Starts the clock when the flag goes up. The cleanup stops it on leaving or once the flag has
  // changed, so no late timer can lower a flag raised afterwards.
  useEffect(() => {
    if (!hasPromoted) return undefined;
    const timer = setTimeout(() => dispatch(setPromotionStatus(false)), SUCCESS_TIME);
    return () => clearTimeout(timer);
  }, [hasPromoted, dispatch]);

  // Where this is false the small button disappears, while the wide one stays in place but is
  // disabled.
  const canPromote = balance > 0 && isAllowed;
  // Nothing is changed locally on a press: balance, time and banner follow from the store.
  const promote = (): void => void dispatch(promoteListings({ flatId, isCommercial }));
  // A balance of 0 is shown in the danger tone, and the plural s starts at 2. The two banners
  // exclude each other: if the last credit has just been spent, the success shows first, and the
  // exhausted one takes its place when the flag is lowered after 5000 ms. An empty last time hides
  // its line.
  return (
    <Card style={styles.card} testID="promoteWithCredit">
      <RoleText kind="heading">{BOOST_IMPROVE_SEARCH_RANKING}</RoleText>
      <View style={styles.row}>
        <View style={styles.lines}>
          <KeyValue
            info={BOOST_LISTING_INFO}
            name={BALANCE}
            testID="creditBalance"
            tone={balance ? 'success' : 'danger'}
            value={`${balance} ${CREDIT}${balance > 1 ? 's' : ''}`}
          />
          <KeyValue info={message} name={COST} testID="creditCost" value={`${cost} ${CREDIT}`} />
          {lastTime !== '' && (
            <KeyValue info={ALREADY_PROMOTED} name={LAST_PROMOTED} testID="lastPromoted" value={lastTime} />
          )}
        </View>
        {canPromote && !showCtaAtBottom && (
          <ActionButton
            backgroundColor={ROLES.light.accent}
            containerStyle={styles.small}
            onPress={promote}
            testID="boostNow"
            title={BOOST_NOW}
            titleColor={ROLES.light.card}
          />
        )}
      </View>
      <PromotionInfoBanner show={hasPromoted} variant="SUCCESS" />
      <PromotionInfoBanner show={!hasPromoted && balance === 0} variant="EXHAUSTED" />
      {showCtaAtBottom && (
        <>
          {autoBoostText}
          <PrimaryButton disabled={!canPromote} onPress={promote} testID="boostNow" title={BOOST_NOW} />
        </>
      )}
    </Card>
  );
};

/**
 * The lines take up the free width, which pushes the small button to the end of the row.
 */
const styles = StyleSheet.create({
  card: { rowGap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  lines: { flex: 1, rowGap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  small: { height: 40, paddingHorizontal: 16 },
});
