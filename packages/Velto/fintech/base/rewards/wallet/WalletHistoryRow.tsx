/*
 * Draws one entry of the wallet history as a row: an icon, a title over a quiet second line, and a
 * signed amount. The entry's type number picks a model from `WalletUtils`, and that model turns
 * the raw description into the texts. The conversion value from the referral state is handed along
 * too, for the one kind of entry that quotes it.
 */
import { StyleSheet, View } from 'react-native';
import { numberOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { ReferralSelectors } from '../referral/ReferralSelectors';
import { CASHBACK_IMAGES } from './CASHBACK_IMAGES';
import { transactionTypes, WalletUtils } from './WalletUtils';

/** An entry of a kind that is known. */
export const WalletHistoryRow = ({ entry }: { entry: AnswerFields }) => {
  const { line, inset } = useRoles();
  const coinValue = useSuiteSelector(ReferralSelectors.getCoinToWalletConversionValue);
  const model = WalletUtils.getTransactionDataBasedOnType(entry.transactionTypeId);
  // Stands below the hooks, so they run in the same order on every render. Type 17 (expired) has
  // no model, nor has an unknown number, and such an entry takes up no row.
  if (!model) return null;
  const { header, subHeader, hideId } = model.getDescription(entry.description, coinValue);
  // Whatever isn't exactly 'Debit' counts as credit, so an entry without a type gets the plus and
  // the success tone.
  const isCredit = entry.transactionType !== transactionTypes.debit;
  const { createdAt } = entry;
  // An empty day is dropped by the `filter(Boolean)` below together with its separator.
  const day =
    typeof createdAt === 'number' || typeof createdAt === 'string' ? WalletUtils.getDay(createdAt) : '';
  return (
    <View style={[styles.row, { borderColor: line }]}>
      <View style={[styles.coin, { backgroundColor: inset }]}>
        <KitImage source={CASHBACK_IMAGES[model.icon]} style={styles.icon} />
      </View>
      <View style={styles.texts}>
        <RoleText>
          <RoleText tone="quiet">{`${model.initialTitle} `}</RoleText>
          {header}
        </RoleText>
        <RoleText kind="note" tone="quiet">
          {[day, hideId ? '' : subHeader].filter(Boolean).join('  ·  ')}
        </RoleText>
      </View>
      <RoleText accessibilityRole="text" kind="heading" tone={isCredit ? 'success' : 'text'}>
        {WalletUtils.getCreditDebitPrice(isCredit, numberOf(entry.amount))}
      </RoleText>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 14, borderBottomWidth: 1 },
  coin: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 18, height: 18 },
  texts: { flex: 1, gap: 2 },
});
