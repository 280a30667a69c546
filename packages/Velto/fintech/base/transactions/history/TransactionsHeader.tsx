/*
 * Draws the header of the history with a centred title and a back button that hands the navigation
 * to backPress.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { HeaderBackButton } from '@tavreno/common/ui/images/HeaderBackButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { mtpScreenTestId } from '../mtpScreenTestId';

/** A way back, and the title in the middle of the whole width. */
export const TransactionsHeader = ({ title }: { title: string }) => {
  const navigation = useNavigation();
  return (
    <View style={styles.header}>
      <RoleText kind="heading" style={styles.title} testID={mtpScreenTestId.mtpHeader}>
        {title}
      </RoleText>
      <HeaderBackButton
        color={COLORS.white}
        onPress={() => backPress(navigation)}
        resourceID={mtpScreenTestId.mtpBackButton}
      />
    </View>
  );
};

/**
 * The title is taken out of the flow, so the back button can't push it aside. Equal gaps of 56 on
 * both sides keep it in the middle and clear of the button.
 */
const styles = StyleSheet.create({
  header: { height: 50, justifyContent: 'center' },
  title: { position: 'absolute', left: 56, right: 56, textAlign: 'center', color: COLORS.white },
});
