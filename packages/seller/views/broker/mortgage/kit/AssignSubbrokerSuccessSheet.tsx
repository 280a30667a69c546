/*
 * Shows a bottom sheet that confirms an assignment with a check sign, two centred texts and a
 * button in the footer. It holds no state: the owner passes isVisible and has to lower it again.
 * MortgageBottomSheet reports a closing by the person through toggleBottomSheet, then calls onGone
 * whoever closed it.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { mortgageStrings } from '../mortgageStrings';
import { MortgageBottomSheet } from './MortgageBottomSheet';
import { SheetSign } from './SheetSign';
import { SolidButton } from './SolidButton';
import { Column } from './withSpacingProps';

const { CTAS, PHRASES, SUBTITLES } = mortgageStrings;

interface AssignSubbrokerSuccessSheetProps {
  isVisible?: boolean;
  /**
   * Typed to take false alone, since the sheet can report that it was closed but can't ask to be
   * opened.
   */
  toggleBottomSheet?: (isVisible: false) => void;
  /**
   * The button calls this and nothing else, so the owner has to set isVisible to false here if the
   * press is meant to close the sheet.
   */
  onCTAPress: () => void;
  onGone?: () => void;
}

export const AssignSubbrokerSuccessSheet = ({
  isVisible = false,
  toggleBottomSheet = EMPTY_STATE.METHOD,
  onCTAPress,
  onGone,
}: AssignSubbrokerSuccessSheetProps) => (
  <MortgageBottomSheet
    footer={<SolidButton marginBottom={16} onPress={onCTAPress} title={CTAS.DONE} />}
    isVisible={isVisible}
    onGone={onGone}
    snapPoints={[330]}
    toggleBottomSheet={toggleBottomSheet}
  >
    <Column alignItems="center" gap={16} paddingVertical={16}>
      <SheetSign Icon={Check} size={scale(51)} tone="success" />
      <RoleText kind="heading" style={styles.centred}>
        {PHRASES.ASSIGNED_SUBBROKER_SUCCESS}
      </RoleText>
      <RoleText style={styles.centred} tone="quiet">
        {SUBTITLES.ASSIGNED_SUBBROKER_SUCCESS}
      </RoleText>
    </Column>
  </MortgageBottomSheet>
);

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
