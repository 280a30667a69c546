/*
 * Asks for the latest rent order each time the page gets focus, and shows a line about its payout
 * when the order and the config allow one. A press on the line opens that order, and the cross
 * stores the order's id as dismissed. The answer comes back through the store, so the banner
 * appears, changes or goes without any state of its own.
 */
import X from 'lucide-react-native/icons/x';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { numberIn, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { MTPActions } from '../../transactions/MTPActions';
import { POCSelectors } from '../state/POCSelectors';
import { dismissLastRent } from '../state/rentPayActions';
import { checkForIntentionalCheck } from './checkForIntentionalCheck';
import { homeStrings } from './homeStrings';

const getConfig = (state: SuiteState) => POCSelectors.getConfigGroupData(state).LastTransaction;

const useBanner = () => {
  // Before an order has arrived there is nothing to take apart, hence the empty object.
  const { order } = useSuiteSelector(({ mtp }) => mtp.lastTransaction) ?? {};
  const config = useSuiteSelector(getConfig);
  const dismissedId = useSuiteSelector(({ rentPay }) => rentPay.dismissedLastRent);
  // Both times are needed for the check below. Taking them out after this line also tells the
  // compiler that they are there.
  if (!config || !order?.createdAt || !order.payoutCreationTime) return undefined;
  const { createdAt, payoutCreationTime } = order;
  // The texts and time limits come from the config as loose values, so they are read as text and
  // numbers first. A dismissed id of null means that no banner was closed; otherwise the id goes
  // along for comparison with this order.
  const banner = checkForIntentionalCheck(
    { order: { ...order, createdAt, payoutCreationTime } },
    {
      unintentionalMsg: textOf(config.unintentionalMsg),
      intentionalMsg: textOf(config.intentionalMsg),
      minTimeLimit: numberIn(config.minTimeLimit),
      maxTimeLimit: numberIn(config.maxTimeLimit),
      lastTransaction: { id: dismissedId ?? undefined, isCrossClicked: dismissedId !== null },
    },
  );
  return banner.isHide || !banner.message ? undefined : { ...banner, id: order.id };
};

/** Where the money of the last rent is, as long as its payee may wait for it. */
export const LastRentBanner = () => {
  const dispatch = useDispatch();
  const navigation = useSuiteNavigation();
  const { card, line, quiet } = useRoles();
  const banner = useBanner();
  // useCallback keeps the effect from running again on every render while the page has focus. The
  // void matters too: what the callback returns would be taken for a clean-up function.
  useFocusEffect(
    useCallback(
      () => void dispatch(MTPActions.fetchLatestTransaction({ orderType: orderTypes.TAVRENO_RENT })),
      [dispatch],
    ),
  );
  // Stays below the hooks: their order must not change, and the fetch has to run even while there
  // is no banner yet.
  if (!banner) return null;
  // The highlighted part has to be the end of the message, as only its length is used to cut it
  // off. "Arrives in 2 hours" with "2 hours" is 18 - 7 = 11 characters of plain text, then the
  // accent. Without such a part the whole message stays plain.
  const { id, icon, message, highlightMessagePart: timeLeft = '' } = banner;
  return (
    <View style={[styles.banner, { backgroundColor: card, borderColor: line }]} testID="lastRentBanner">
      <PressArea
        onPress={() => navigation.navigate('MTP_SCREEN', { orderId: id })}
        style={styles.news}
        testID="lastRentDetails"
      >
        <KitImage source={icon} style={styles.icon} />
        <RoleText style={styles.text}>
          {message.slice(0, message.length - timeLeft.length)}
          {timeLeft !== '' && <RoleText tone="accent">{timeLeft}</RoleText>}
        </RoleText>
      </PressArea>
      <PressArea
        accessibilityLabel={homeStrings.dismiss}
        hitSlop={12}
        onPress={() => dispatch(dismissLastRent(id))}
        testID="lastRentDismiss"
      >
        <X color={quiet} size={18} />
      </PressArea>
    </View>
  );
};

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 12,
  },
  news: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 28, height: 28 },
  text: { flex: 1 },
});
