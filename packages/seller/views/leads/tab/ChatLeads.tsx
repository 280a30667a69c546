/*
 * Covers its parent with a list of the chat leads it is given. The close button and going back
 * call onClose directly; losing focus or unmounting calls it through the cleanup of an effect. A
 * row can switch that cleanup off through setCloseChatLeads, so that the cover is still there when
 * the seller comes back.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import X from 'lucide-react-native/icons/x';
import { useIsFocused } from '@react-navigation/native';
import { FlatList, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { LeadListItem } from '../../listings/leadRow/LeadListItem';
import type { LeadRecord } from '../LeadRecord';
import { openLead } from '../../listings/leadRow/openLead';

interface ChatLeadsProps {
  leads: readonly LeadRecord[];
  onClose: () => void;
}

/** Lies over the tab: those who wrote a message. It stays only for who goes on to one of them. */
export const ChatLeads = ({ leads, onClose }: ChatLeadsProps) => {
  // A ref and not state: the cleanup must read the value at the moment of leaving, and changing it
  // needs no new render.
  const closes = useRef(true);
  const isSeen = useIsFocused();
  // Calls the onClose of the latest render without making it a dependency. The parent passes a new
  // function on each render; as a dependency it would run the cleanup and close the cover.
  const leave = useEffectEvent(() => {
    if (closes.current) onClose();
  });
  useEffect(() => {
    if (!isSeen) return undefined;
    // Set again on every return, so a row's switch holds for one departure only.
    closes.current = true;
    return () => leave();
  }, [isSeen]);
  const setCloses = (next: boolean): void => {
    closes.current = next;
  };
  return (
    <View style={styles.cover}>
      <Screen
        header={
          <View style={styles.header}>
            <RoleText kind="heading" style={styles.title}>
              {leads.length === 1 ? '1 chat lead' : `${leads.length} chat leads`}
            </RoleText>
            <PressArea
              accessibilityLabel="Close"
              onPress={onClose}
              style={styles.button}
              testID="closeChatLeads"
            >
              <X color={ROLES.light.text} size={22} />
            </PressArea>
          </View>
        }
        onBack={onClose}
        scroll={false}
        testID="chatLeads"
      >
        <FlatList
          contentContainerStyle={styles.content}
          data={leads}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <LeadListItem chatLeadsFlow lead={item} onItemClick={openLead} setCloseChatLeads={setCloses} />
          )}
          style={styles.list}
        />
      </Screen>
    </View>
  );
};

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 2 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingLeft: 16,
  },
  title: { fontSize: 18, lineHeight: 24 },
  button: { width: 52, height: 52, alignItems: 'center', justifyContent: 'center' },
  list: { backgroundColor: ROLES.light.tint },
  content: { rowGap: 12, padding: 16 },
});
