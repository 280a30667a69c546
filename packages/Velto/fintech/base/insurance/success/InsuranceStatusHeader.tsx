import CircleCheck from 'lucide-react-native/icons/circle-check';
import LoaderCircle from 'lucide-react-native/icons/loader-circle';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { RotatingStatusIcon } from '../../payrent/outcome/RotatingStatusIcon';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { InsuranceSelectors } from '../InsuranceSelectors';
import { insuranceOrderTexts as texts } from '../orders/insuranceOrderTexts';

/** Whether the protection that was bought last stands yet. */
export const InsuranceStatusHeader = () => {
  const isDone = useSuiteSelector(InsuranceSelectors.getInsuranceSuccessState);
  const { success, page, text } = useRoles();
  return (
    <View accessibilityLiveRegion="polite" style={styles.header} testID="insuranceStatus">
      <View style={styles.words}>
        <RoleText kind="title">
          {isDone ? texts.TRANSACTION_SUCCESSFULL : texts.PROCESSING_YOUR_INSURANCE}
        </RoleText>
        {!isDone && <RoleText tone="quiet">{texts.STAY_CALM}</RoleText>}
      </View>
      <RotatingStatusIcon
        icon={
          isDone ? (
            <CircleCheck color={page} fill={success} size={20} />
          ) : (
            <LoaderCircle color={text} size={20} />
          )
        }
        isRotating={!isDone}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1, gap: 4 },
});
