import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import type { DashboardModalProps } from '../dashboardModals';
import { RM_ACTION_SUCCESS } from '../dashboardStrings';
import { DashboardSheet, type DashboardSheetContentProps } from '../kit/DashboardSheet';
import { TpGradientButton } from '../kit/TpGradientButton';

const Content = ({ close }: DashboardSheetContentProps<'RMSuccessModal'>) => (
  <View style={styles.content}>
    <CircleCheck color={COLORS.green_36} size={56} />
    <BaseText look={styles.text}>{RM_ACTION_SUCCESS.NEW_RM_ASSIGNED_TXT}</BaseText>
    <TpGradientButton
      isGradient
      onPress={() => close()}
      style={styles.button}
      testID="rmSuccessContinue"
      title={RM_ACTION_SUCCESS.CONTINUE}
    />
  </View>
);

/** Another manager is on the way. */
export const RMSuccessModal = (props: DashboardModalProps) => (
  <DashboardSheet {...props} content={Content} id="RMSuccessModal" />
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 20 },
  text: { ...SubTitles.s14_400, lineHeight: 20, color: COLORS.white, textAlign: 'center' },
  button: { alignSelf: 'stretch', height: 46 },
});
