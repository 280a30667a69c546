/*
 * Warns that the payee is the payer's own account, going by the verdict that the check of the
 * transfer left in the store. It only reads that verdict and clears it on leaving; the check
 * itself is started elsewhere.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { POCSelectors } from '../state/POCSelectors';
import { ValidateTransfersActions } from '../state/ValidateTransfersActions';
import { WarningMark } from './WarningMark';

/** Above a pay button: this payee may not be paid, for it is the payer. The next page starts without the verdict. */
export const SelfTransferBanner = ({ resourceID = '' }: { resourceID?: string }) => {
  const dispatch = useDispatch();
  // While a new check runs, the verdict of the last one stays hidden, for it may be about another
  // payee.
  const isBlocked = useSuiteSelector(
    (state) =>
      POCSelectors.getIsSelfTransferDisabled(state) && !POCSelectors.getValidateSelfTransferLoading(state),
  );
  // An empty message counts as none, and the usual text takes its place.
  const message = useSuiteSelector(POCSelectors.getValidateSelfTransferErrorMessage);
  // Nothing happens on mounting: the effect only returns its cleanup. It stands before the early
  // return, so the verdict is cleared even if the banner never showed.
  useEffect(() => () => void dispatch(ValidateTransfersActions.reset()), [dispatch]);

  if (!isBlocked) return null;
  return (
    <View accessibilityRole="alert" style={styles.banner} testID={resourceID}>
      <WarningMark size={16} />
      <BaseText look={styles.message}>{message || otherServicesStrings.selfTransferBannerInfoText}</BaseText>
    </View>
  );
};

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    gap: 8,
    marginHorizontal: 24,
    padding: 12,
    borderRadius: 8,
    backgroundColor: VELTO_COLORS.grey43,
  },
  message: { ...TEXT_STYLES.note, flex: 1, letterSpacing: 0.2, color: VELTO_COLORS.white },
});
