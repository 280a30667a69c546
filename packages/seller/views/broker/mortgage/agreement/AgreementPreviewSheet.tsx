/*
 * Shows the partner agreement in a bottom sheet, filled with the partner's own details from the
 * store. The template is created first, then filled, and only then handed to the document view,
 * which knows nothing of placeholders. Closing is left to the parent: the button only reports
 * `false`, and `isVisible` has to change in answer.
 */
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { MortgageBottomSheet } from '../kit/MortgageBottomSheet';
import { SolidButton } from '../kit/SolidButton';
import { MortgageUserSelector } from '../mortgageUser';
import { AgreementDocumentView } from './AgreementDocumentView';
import { fillAgreement } from './fillAgreement';
import { createPartnerAgreement } from './PARTNER_AGREEMENT';

interface AgreementPreviewSheetProps {
  isVisible: boolean;
  toggleBottomSheet?: (isVisible: false) => void;
}

/**
 * The selector is called here and not in the sheet, so a change of the details rerenders the
 * document without rerendering the sheet around it.
 */
const Preview = () => {
  const details = useSellerSelector(MortgageUserSelector.getAgreementTemplateData);
  const { data, defaults } = createPartnerAgreement();
  return (
    <AgreementDocumentView data={fillAgreement(data, details)} defaults={defaults} rootStyle={styles.root} />
  );
};

/** The agreement with the partner’s own details, to be read. */
export const AgreementPreviewSheet = ({
  isVisible,
  toggleBottomSheet = EMPTY_STATE.METHOD,
}: AgreementPreviewSheetProps) => (
  <MortgageBottomSheet
    containerStyles={styles.wide}
    footer={
      <View style={styles.bar}>
        <SolidButton onPress={() => toggleBottomSheet(false)} title="Close Preview" />
      </View>
    }
    isFixed
    isVisible={isVisible}
    snapPoints={[scale(500)]}
    toggleBottomSheet={toggleBottomSheet}
  >
    <Preview />
  </MortgageBottomSheet>
);

/**
 * `wide` removes the sheet's side padding, so the document and the bar each set their own 24. The
 * shadow's negative offset casts it upwards, over the text above the bar.
 */
const styles = StyleSheet.create({
  wide: { paddingHorizontal: 0 },
  root: { marginVertical: 28, marginHorizontal: 24 },
  bar: {
    paddingVertical: 12,
    paddingHorizontal: 24,
    backgroundColor: VELTO_COLORS.white,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.1)',
  },
});
