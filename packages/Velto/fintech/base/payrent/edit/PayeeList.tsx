/*
 * Shows the payees as a row of radio tiles that scrolls sideways, with a last tile that asks for a
 * new one. Which tile is chosen isn't kept here: the key of the payee in the form is compared with
 * the key of each tile. A press on a tile rewrites the form through fillInPayee, and the progress
 * or failure of the look-up that follows comes back from the store to the chosen tile.
 */
import { ActivityIndicator, Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { reqStatus } from '@tavreno/common/shared/constants/requestStates';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { PayrentState } from '../state/PayrentState';
import { POCActions } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import type { Payee } from './EditFlowActions';
import { editBasketStrings } from './editStrings';
import { fillInPayee } from './payeeForm';
import { getFormPayee, getPayeeKey, getSavedPayees } from './savedPayees';

/**
 * A UPI id wins when there is one. Otherwise only the ends are shown: account 123456789012 with
 * code ABCD0001234 becomes "Ac.No.-9012; IFSC-ABCD".
 */
const accountText = ({ upi, accountNumber, ifscCode }: Payee): string =>
  upi ? `UPI-${upi}` : `Ac.No.-${accountNumber?.slice(-4) ?? ''}; IFSC-${ifscCode?.slice(0, 4) ?? ''}`;

/**
 * The form holds a UPI and an IFSC look-up side by side, and only the one for the current kind of
 * account counts.
 */
const getStatus = (state: PayrentState) =>
  (POCSelectors.getIsUpiValid(state) ? POCSelectors.getUpiData(state) : POCSelectors.getIfscData(state))
    .status;

interface PayeeTileProps {
  payee: Payee;
  isChosen: boolean;
  onPress: () => void;
}

const PayeeTile = ({ payee, isChosen, onPress }: PayeeTileProps) => {
  const { card, line } = useRoles();
  // Only the chosen tile follows the look-up. The others get undefined, so they show neither a
  // spinner nor an error that belongs to another payee.
  const status = useSuiteSelector((state) => (isChosen ? getStatus(state) : undefined));
  // A failure makes the chosen tile pressable again, and that press is the retry. While the
  // look-up runs or after it succeeded the tile is disabled, so it can't be started twice.
  const hasFailed = status === reqStatus.error;
  return (
    <PressArea
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen }}
      disabled={isChosen && !hasFailed}
      onPress={onPress}
      style={[styles.tile, { backgroundColor: card, borderColor: isChosen ? VELTO_COLORS.skyBlue : line }]}
    >
      <View style={styles.name}>
        <RoleText kind="heading" numberOfLines={1} style={styles.text} tone={isChosen ? 'text' : 'quiet'}>
          {payee.landlordName}
        </RoleText>
        {status === reqStatus.pending && <ActivityIndicator color={VELTO_COLORS.white} size="small" />}
      </View>
      <RoleText kind="note" numberOfLines={1} tone={hasFailed ? 'danger' : 'quiet'}>
        {hasFailed ? editBasketStrings.notVerified : accountText(payee)}
      </RoleText>
    </PressArea>
  );
};

/** Whom the payer pays: one of those who were paid before, or somebody new. */
export const PayeeList = ({ inset, onAddPress }: { inset: number; onAddPress: () => void }) => {
  const dispatch = useDispatch();
  const { line } = useRoles();
  const payees = useSuiteSelector(getSavedPayees);
  // A form without account number and code gives a key of one space. No tile has that key, as
  // getSavedPayees drops payees whose key is blank, so none is marked.
  const chosen = useSuiteSelector((state) => getPayeeKey(getFormPayee(state)));
  // Leaves out the third argument of fillInPayee, so a UPI id is verified anew here, while
  // editPayment takes that of the earlier payment as known.
  const choose = (payee: Payee): void => {
    Keyboard.dismiss();
    dispatch(POCActions.resetCheckeoutConvFee());
    fillInPayee(dispatch, payee);
  };
  // The negative margin lets the tiles scroll to the edges of the page, and the padding of the
  // same size keeps the first one in line with the label above.
  return (
    <View style={styles.list}>
      <RoleText tone="quiet">{editBasketStrings.payingTo}</RoleText>
      <ScrollView
        // Who was just added stands first: the list starts there again.
        key={payees.length}
        accessibilityRole="radiogroup"
        contentContainerStyle={[styles.tiles, { paddingHorizontal: inset }]}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        style={{ marginHorizontal: -inset }}
      >
        {payees.map((payee) => {
          const key = getPayeeKey(payee);
          return (
            <PayeeTile key={key} isChosen={key === chosen} onPress={() => choose(payee)} payee={payee} />
          );
        })}
        <PressArea
          onPress={onAddPress}
          style={[styles.tile, styles.add, { borderColor: line }]}
          testID="addPayee"
        >
          <RoleText>{`+  ${editBasketStrings.addPayee}`}</RoleText>
        </PressArea>
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: 12, marginBottom: 24 },
  tiles: { gap: 16 },
  tile: {
    justifyContent: 'center',
    gap: 4,
    width: 208,
    minHeight: 72,
    padding: 16,
    borderWidth: 1,
    borderRadius: 16,
  },
  name: { flexDirection: 'row', gap: 8 },
  text: { flexShrink: 1 },
  add: { alignItems: 'center', width: 136, borderStyle: 'dashed' },
});
