/*
 * Shows a centred tick with an optional mark, a title and a quieter text beneath it; the polite
 * live region lets Android's screen reader announce them once it has finished speaking.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';

interface DoneMessageProps {
  /** Beneath the tick, in its colour. */
  mark?: string;
  title: string;
  text: string;
}

/** What the payer had to show is there. */
export const DoneMessage = ({ mark, title, text }: DoneMessageProps) => {
  // The disc is filled with the success colour and the tick is drawn in the card's colour, so it
  // seems cut out.
  const { success, card } = useRoles();
  return (
    <View accessibilityLiveRegion="polite" style={styles.message}>
      <CircleCheck color={card} fill={success} size={48} />
      {mark ? <RoleText tone="success">{mark}</RoleText> : null}
      <RoleText kind="title" style={styles.text}>
        {title}
      </RoleText>
      <RoleText style={styles.text} tone="quiet">
        {text}
      </RoleText>
    </View>
  );
};

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: 8, paddingVertical: 16 },
  text: { textAlign: 'center' },
});
