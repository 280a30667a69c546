import { createContext, use, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { useRevealedField } from '@tavreno/common/ui/screens/useRevealedField';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useStepCard } from '../services/stepCards';
import { homeLoanStrings } from './homeLoanStrings';
import { isFaultless } from './homeLoanRules';

/** Kept free over a field. */
const ABOVE = 8;

/** How far down on its card each field begins. */
const FieldPlaces = createContext(new Map<string, number>());

interface CardFieldProps {
  /** Under which its fault is known. */
  name: string;
  children: ReactNode;
}

/** A field to which its card scrolls when something is wrong with it. */
export const CardField = ({ name, children }: CardFieldProps) => {
  const places = use(FieldPlaces);
  return <View onLayout={({ nativeEvent }) => void places.set(name, nativeEvent.layout.y)}>{children}</View>;
};

interface CardFormProps {
  /** In the order of the fields. */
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
  const [places] = useState(() => new Map<string, number>());
  const { isMainCard, shouldHandlePress, enlarge } = useStepCard({
    onSavePress: save,
    isFormDataInValid: () => !isFaultless(faults),
    showErrorMessage: showFaults,
    focusInput,
  });
  const press = (): void => {
    if (!shouldHandlePress()) return;
    showFaults();
    if (isFaultless(faults)) {
      save();
      onContinue();
    } else {
      enlarge();
      const [first = ''] = Object.keys(faults);
      scroller.scrollView.current?.scrollTo({ y: (places.get(first) ?? ABOVE) - ABOVE });
    }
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
        <FieldPlaces value={places}>{children}</FieldPlaces>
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
  fields: { gap: 20, paddingHorizontal: 20, paddingTop: ABOVE, paddingBottom: 16 },
  footer: { paddingHorizontal: 20, paddingVertical: 10, borderTopWidth: 1, borderTopColor: ROLES.light.line },
});
