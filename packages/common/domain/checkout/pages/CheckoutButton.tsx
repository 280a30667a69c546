/*
 * Fits PrimaryButton to the checkout: isLoading becomes its isBusy, a missing title an empty text
 * and a missing onPress the shared default method, while style and testID pass through.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { EMPTY_STATE } from '../../../shared/constants/EMPTY_STATE';
import { PrimaryButton } from '../../../ui/buttons/PrimaryButton';

export interface CheckoutButtonProps {
  title?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** It turns, and takes no press. */
  isLoading?: boolean;
  testID?: string;
}

export const CheckoutButton = ({
  title = '',
  onPress = EMPTY_STATE.METHOD,
  isLoading = false,
  ...rest
}: CheckoutButtonProps) => <PrimaryButton {...rest} isBusy={isLoading} onPress={onPress} title={title} />;
