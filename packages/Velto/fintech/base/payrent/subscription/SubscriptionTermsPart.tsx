/*
 * Shows the title of the terms as a row that folds and unfolds everything else. It starts folded,
 * and the rest isn't rendered until the title is pressed. An empty string stands for a part that
 * the terms lack: the part is skipped, except for the title, which falls back to a general one.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import type { SubscriptionTerms } from './subscriptionTemplates';
import { subscriptionTexts } from './subscriptionTexts';

/** The plan's terms, unfolded by who wants to read them. */
export const SubscriptionTermsPart = ({ terms }: { terms: SubscriptionTerms }) => {
  const { quiet } = useRoles();
  // Kept in the component, so the terms are folded again after a new mount. The title switches
  // this either way, while the button at the foot only folds.
  const [isOpen, setOpen] = useState(false);
  const Icon = isOpen ? ChevronUp : ChevronDown;
  // The text of a section may be one string or a list, and wrapping and flattening treats both
  // alike: 'a' becomes ['a'], and ['a', 'b'] stays as it is. Sections and lines are keyed by their
  // place, which suits texts that hold no state.
  return (
    <View style={styles.part}>
      <PressArea
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setOpen(!isOpen)}
        style={styles.title}
        testID="subscription_terms"
      >
        <RoleText accessibilityRole="text" kind="heading" style={styles.words}>
          {terms.title || subscriptionTexts.terms}
        </RoleText>
        <Icon color={quiet} size={18} />
      </PressArea>
      {isOpen && (
        <>
          {terms.header !== '' && <RoleText>{terms.header}</RoleText>}
          {terms.tnCsDesc.map(({ header, text }, index) => (
            <View key={index} style={styles.section}>
              {header !== '' && <RoleText>{header}</RoleText>}
              {[text].flat().map((line, place) => (
                <RoleText key={place} kind="note" tone="quiet">
                  {line}
                </RoleText>
              ))}
            </View>
          ))}
          {terms.footer !== '' && (
            <RoleText kind="note" tone="quiet">
              {terms.footer}
            </RoleText>
          )}
          {terms.button !== '' && (
            <PressArea hitSlop={12} onPress={() => setOpen(false)} style={styles.close}>
              <RoleText tone="accent">{terms.button}</RoleText>
            </PressArea>
          )}
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  part: { gap: 12 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  words: { flex: 1 },
  section: { gap: 4 },
  close: { alignSelf: 'flex-start' },
});
