import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '../../../ui/buttons/ActionButton';
import { PressArea } from '../../../ui/buttons/PressArea';
import { keepsFocus } from '../../../ui/fields/parts/keepsFocus';
import { RoleText } from '../../../ui/text/RoleText';
import { COLORS } from '../../../ui/theme/COLORS';
import { TEXT_STYLES } from '../../../ui/theme/roles';
import { SuccessTickCard } from './SuccessTickCard';

interface CardLinkProps {
  title: string;
  onPress: () => void;
  disabled?: boolean;
  testID?: string;
}

/** A small text to press on a login card. */
export const CardLink = ({ title, ...rest }: CardLinkProps) => (
  <PressArea {...keepsFocus} hitSlop={12} {...rest}>
    <RoleText kind="note" tone="accent">
      {title}
    </RoleText>
  </PressArea>
);

interface VerifyCardProps {
  title: string;
  /** Says what happens, or to whom. */
  text: string;
  onEdit?: () => void;
  buttonTitle: string;
  buttonStyle?: StyleProp<ViewStyle>;
  onSubmit: () => void;
  /** An attempt runs: no other begins. */
  isBusy?: boolean;
  /** Under the button. */
  options?: ReactNode;
  /** It was right. */
  isDone?: boolean;
  onTickAnimationFinish?: () => void;
  testID: string;
  /** Fields. */
  children?: ReactNode;
}

/** What all cards of a login have in common: a few words, what is asked for, a button, and the tick. */
export const VerifyCard = ({
  title,
  text,
  onEdit,
  buttonTitle,
  buttonStyle,
  onSubmit,
  isBusy = false,
  options,
  isDone = false,
  onTickAnimationFinish,
  testID,
  children,
}: VerifyCardProps) => (
  <View style={styles.card} testID={testID}>
    <View style={styles.titleRow}>
      <View style={styles.words}>
        <RoleText kind="heading">{title}</RoleText>
        <RoleText kind="note" tone="quiet">
          {text}
        </RoleText>
      </View>
      {onEdit && (
        <View style={styles.edit}>
          <CardLink disabled={isBusy || isDone} onPress={onEdit} testID={`${testID}Edit`} title="Edit" />
        </View>
      )}
    </View>
    {children}
    <ActionButton
      backgroundColor={COLORS.darkGreen}
      activityIndicatorColor={COLORS.white}
      containerStyle={[styles.button, isBusy && styles.busy, buttonStyle]}
      disabled={isBusy || isDone}
      isLoader={isBusy}
      onPress={onSubmit}
      testID={`${testID}Button`}
      title={buttonTitle}
      titleStyle={TEXT_STYLES.button}
    />
    {options && <View style={styles.options}>{options}</View>}
    {isDone && <SuccessTickCard onAnimationFinish={() => onTickAnimationFinish?.()} />}
  </View>
);

const styles = StyleSheet.create({
  card: { width: '100%', padding: 25 },
  titleRow: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    columnGap: 12,
    marginRight: 12,
    marginBottom: 16,
  },
  words: { flexShrink: 1, rowGap: 2 },
  edit: { alignSelf: 'flex-end' },
  button: { width: '100%', height: 48, borderRadius: 10, marginTop: 11 },
  busy: { opacity: 0.5 },
  options: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginTop: 16,
  },
});
