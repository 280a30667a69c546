/*
 * A small icon button that opens the `EMAIL_LEADS` screen, without passing any parameters to it.
 */
import Mail from 'lucide-react-native/icons/mail';
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';

/** Stands beside the number of leads: they can be had by e-mail. */
export const EmailLeadsButton = () => {
  const navigation = useSellerNavigation();
  return (
    <PressArea
      accessibilityLabel="Get them by e-mail"
      hitSlop={8}
      onPress={() => navigation.navigate('EMAIL_LEADS')}
      style={styles.button}
      testID="emailLeads"
    >
      <Mail color={ROLES.light.accent} size={20} />
    </PressArea>
  );
};

/**
 * The icon is centred in 32 by 32; with a `hitSlop` of 8 on each side, touches count over 48 by
 * 48.
 */
const styles = StyleSheet.create({
  button: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
});
