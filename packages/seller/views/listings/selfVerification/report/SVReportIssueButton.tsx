/*
 * Shows a button that opens the report form in the shared modal. The listing and its service are
 * handed through to the form, and the closing of the modal clears up after it.
 */
import Flag from 'lucide-react-native/icons/flag';
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { showModal } from '../../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { resetErrorImages } from '../selfVerificationActions';
import { SVReportIssueModal } from './SVReportIssueModal';

interface SVReportIssueButtonProps {
  /** Of the listing. */
  id?: string;
  service?: string;
}

/** For whoever meets a problem on the way. */
export const SVReportIssueButton = ({ id = '', service = '' }: SVReportIssueButtonProps) => {
  const dispatch = useSellerDispatch();
  // The icon needs a plain colour, while the text beside it takes a `tone`, so the colour is
  // fetched through the hook.
  const { danger } = useRoles();
  const open = (): void =>
    showModal({
      disableSafeArea: true,
      renderedComponent: () => <SVReportIssueModal id={id} service={service} />,
      // The reset is tied to the closing of the modal and not to a sent report, so it doesn’t
      // depend on the form being completed.
      onModalClose: () => void dispatch(resetErrorImages()),
    });
  return (
    <PressArea hitSlop={4} onPress={open} style={styles.button} testID="svReportIssue">
      <Flag color={danger} size={16} />
      <RoleText tone="danger">{SELLER_CONSTANTS.REPORT_ISSUE}</RoleText>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    columnGap: 6,
    minHeight: 40,
    paddingHorizontal: 12,
  },
});
