import { View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { useConsent } from './useConsent';
import { UserTerms } from './UserTerms';

interface NUContinueButtonProps {
  ctaText: string;
  onPress: () => void;
  disabled?: boolean;
  isLoading?: boolean;
  /** The payer's consent stands above the button, which asks for it. */
  fromAmountScreen?: boolean;
}

/** Leads on from a page of a payment that is still being typed. */
export const NUContinueButton = ({
  ctaText,
  onPress,
  disabled = false,
  isLoading = false,
  fromAmountScreen = false,
}: NUContinueButtonProps) => {
  const consent = useConsent();
  const { inset } = useRoles();
  return (
    <View>
      {fromAmountScreen && <UserTerms consent={consent} />}
      <PrimaryButton
        disabled={disabled}
        isBusy={isLoading}
        onPress={fromAmountScreen ? consent.guard(onPress) : onPress}
        style={fromAmountScreen && !consent.isGiven && { backgroundColor: inset }}
        testID="nu_payment_options_screen_nu_payment_continue_button"
        title={ctaText}
      />
    </View>
  );
};
