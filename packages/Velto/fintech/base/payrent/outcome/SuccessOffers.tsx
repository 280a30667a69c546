import Trophy from 'lucide-react-native/icons/trophy';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { resetActionOnHomePressed } from '../navigator/openInstead';
import { FlashDiscountSelectors } from '../offers/FlashDiscountSelectors';
import { EC } from '../shared/payRentEvents';
import { outcomeEvents } from './outcomeEvents';
import { outcomeStrings } from './outcomeStrings';
import { PSPActions, type PSPTile as Tile } from './PSPActions';
import { PSPSelectors } from './PSPSelectors';
import { getTileLook, PSPTile } from './PSPTile';
import { PSPUtils } from './PSPUtils';

/** Who pays again soon pays less. */
const PspCashbackCard = () => (
  <PressArea onPress={resetActionOnHomePressed} style={styles.card} testID="cashbackCard">
    <Trophy color={VELTO_COLORS.yellow31} size={32} />
    <View style={styles.texts}>
      <RoleText kind="heading">{outcomeStrings.paidAgainTitle}</RoleText>
      <RoleText tone="quiet">{outcomeStrings.paidAgainText}</RoleText>
      <RoleText style={styles.action} tone="accent">
        {outcomeStrings.payAgain}
      </RoleText>
    </View>
  </PressArea>
);

/** What a payer can go on with. Nothing stands here that can't be opened. */
export const SuccessOffers = () => {
  const dispatch = useDispatch();
  const navigation = useSuiteNavigation();
  const hasDiscount = useSuiteSelector(FlashDiscountSelectors.getIsExperimentEligible);
  const tiles = useSuiteSelector(PSPSelectors.getPSPTilesData) ?? [];
  useEffect(() => {
    dispatch(PSPActions.fetchPSPTiles());
    return () => void dispatch(PSPActions.clearPSPTiles());
  }, [dispatch]);

  const open = ({ tileName, actionType }: Tile): void => {
    trackEvent(EC.TRANSACTION_SUCCESS_PAGE, outcomeEvents.TILE_CLICKED, { event_label: tileName });
    if (actionType === PSPUtils.PSPTiles.actionTypes.redirection) resetActionOnHomePressed();
    else navigation.navigate('IN_APP_WEB_VIEW', { url: otherServicesStrings.pocTncUrl });
  };
  return (
    <>
      {hasDiscount && <PspCashbackCard />}
      {tiles
        .filter((tile) => tile.isActive && getTileLook(tile))
        .sort((one, other) => one.priority - other.priority)
        .map((tile) => (
          <PSPTile key={tile.key} item={tile} onPress={() => open(tile)} />
        ))}
    </>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: VELTO_COLORS.lightGrey3D,
    borderRadius: 16,
    backgroundColor: VELTO_COLORS.black2,
  },
  texts: { flex: 1, gap: 2 },
  action: { marginTop: 6 },
});
