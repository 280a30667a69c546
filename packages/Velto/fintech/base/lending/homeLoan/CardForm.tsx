import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { useRevealedField } from '@tavreno/common/ui/screens/useRevealedField';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useStepCard } from '../services/stepCards';
import { homeLoanStrings } from './homeLoanStrings';
import { isFaultless } from './homeLoanRules';

interface CardFormProps {
  faults: object;
  showFaults: () => void;
  save: () => void;
  focusInput?: () => void;
  /** All is right, and kept. */
  onContinue: () => void;
  buttonTitle?: string;
  testID: string;
  children: ReactNode;
}

/** A card's fields, which scroll over its button. */
export const CardForm = ({
  faults,
  showFaults,
  save,
  focusInput,
  onContinue,
  buttonTitle = otherServicesStrings.continue,
  testID,
  children,
}: CardFormProps) => {
  const scroller = useRevealedField();
  const { isMainCard, enlarge } = useStepCard({
    onSavePress: save,
    isFormDataInValid: () => !isFaultless(faults),
    showErrorMessage: showFaults,
    focusInput,
  });
  const press = (): void => {
    showFaults();
    if (isFaultless(faults)) {
      save();
      onContinue();
    } else enlarge();
  };
  return (
    <>
      <ScrollView
        ref={scroller.scrollView}
        contentContainerStyle={styles.fields}
        innerViewRef={scroller.innerView}
        keyboardShouldPersistTaps="handled"
        onLayout={scroller.onLayout}
        style={styles.scroller}
      >
        {children}
      </ScrollView>
      <View style={styles.footer}>
        <PrimaryButton
          onPress={press}
          testID={`${testID}_continue`}
          title={isMainCard ? buttonTitle : homeLoanStrings.save}
        />
      </View>
    </>
  );
};

/** Of the text that is typed into a card. */
export const inputStyle = { ...FONTS.getFontStyle('500'), fontSize: 18, color: ROLES.light.text };

const styles = StyleSheet.create({
  scroller: { flex: 1 },
  fields: { gap: 20, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 16 },
  footer: { paddingHorizontal: 20, paddingVertical: 10, borderTopWidth: 1, borderTopColor: ROLES.light.line },
});
