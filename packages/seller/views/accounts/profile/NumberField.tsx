/*
 * Draws the phone number of a profile with a mark inside the field and a fault below it. All
 * knowledge of the number comes from useNewNumber: typing goes to its change, the mark starts its
 * verify, and its fault picks the text. The form holds the field's ref, so it can check and focus
 * the input.
 */
import type { RefObject } from 'react';
import { View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { FormInput } from '@tavreno/common/ui/fields/FormInput';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import CircleX from 'lucide-react-native/icons/circle-x';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { PROFILE_EDIT_TEXTS } from './PROFILE_EDIT_TEXTS';
import type { useNewNumber } from './useNewNumber';

interface NumberFieldProps {
  field: RefObject<FieldControl | null>;
  /**
   * The whole result of the hook, called by the form, so the form and the field judge the same
   * number.
   */
  number: ReturnType<typeof useNewNumber>;
  /** What the field begins with. */
  stored: string;
  isBusy: boolean;
  autoFocus: boolean;
}

const { NUMBER_TAKEN, PHONE_ERROR, PHONE_PLACEHOLDER, VERIFY_FIRST } = PROFILE_EDIT_TEXTS;
/**
 * The keys are the faults that useNewNumber can set. A new fault there needs its text here.
 */
const FAULTS = { taken: NUMBER_TAKEN, unverified: VERIFY_FIRST };
const SIZE = 20;

/** Whether a number is its person’s own, and the way to prove it. */
const Mark = ({ number }: Pick<NumberFieldProps, 'number'>) => {
  // Comes first, so a number that is taken shows the cross and offers no Verify, even if
  // canBeVerified is true as well.
  if (number.fault === 'taken')
    return (
      <View accessibilityLabel={NUMBER_TAKEN} accessible testID="numberTakenMark">
        <CircleX color={ROLES.light.danger} size={SIZE} />
      </View>
    );
  // While a request is on its way, the link stays in place but is disabled and quiet, so a second
  // press asks for nothing.
  if (number.canBeVerified)
    return (
      <PressArea disabled={number.isAsking} hitSlop={12} onPress={number.verify} testID="verifyNumber">
        <RoleText tone={number.isAsking ? 'quiet' : 'accent'}>Verify</RoleText>
      </PressArea>
    );
  // A number that is neither taken, nor to be verified, nor verified gets no mark, as React draws
  // nothing for false.
  return (
    number.isVerified && (
      <KitImage
        accessibilityLabel="Verified"
        source={COMMON_ICONS.verifiedGreenTick}
        style={{ width: SIZE, height: SIZE }}
        testID="numberVerified"
      />
    )
  );
};

/** The phone number of a profile. Another one has to be verified. */
export const NumberField = ({ field, number, stored, isBusy, autoFocus }: NumberFieldProps) => {
  const { fault } = number;
  // The input gets the stored number as its value and not the typed one, which goes to
  // number.change. PHONE_ERROR is the input's own complaint, while the alert below it comes from
  // the hook.
  return (
    <View>
      <FormInput
        ref={field}
        autoCapitalize="none"
        autoFocus={autoFocus}
        disableCountryCodeSelection
        editable={!isBusy}
        errorText={PHONE_ERROR}
        extraView={<Mark number={number} />}
        maxlength={10}
        onChangeText={number.change}
        placeholder={PHONE_PLACEHOLDER}
        resourceId="profilePhone"
        restrictInfiniteNumber
        showCrossIcon={false}
        type="tel"
        value={stored}
      />
      {fault && (
        <RoleText accessibilityLiveRegion="polite" accessibilityRole="alert" kind="note" tone="danger">
          {FAULTS[fault]}
        </RoleText>
      )}
    </View>
  );
};
