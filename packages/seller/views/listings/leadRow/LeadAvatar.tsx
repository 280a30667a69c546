/*
 * Draws a round face in one of five colour pairs, picked from the lead's id alone, so no colour
 * has to be stored. Children stand outside the hidden face and stay open to screen readers.
 */
import type { ReactNode } from 'react';
import UserRound from 'lucide-react-native/icons/user-round';
import { StyleSheet, View } from 'react-native';

/**
 * Ground first, then the icon's color. Adding or moving a pair changes the colors of existing
 * leads.
 */
const LOOKS = [
  ['#ede9ff', '#5e23dc'],
  ['#e3f5ea', '#1b7f4b'],
  ['#fff0db', '#a35a00'],
  ['#e2f1fd', '#1769a8'],
  ['#fde7ee', '#b3265d'],
] as const;

interface LeadAvatarProps {
  /** Each person keeps the same one. */
  leadId: number;
  /** Over its corner. */
  children?: ReactNode;
}

/** Stands for somebody who asked about a home. */
export const LeadAvatar = ({ leadId, children }: LeadAvatarProps) => {
  // Id 12 gives 12 % 5 = 2, the third pair. Math.abs keeps a negative id from giving a negative
  // index, and the first pair stands in when the id is not a number.
  const [ground, color] = LOOKS[Math.abs(leadId) % LOOKS.length] ?? LOOKS[0];
  return (
    <View>
      <View aria-hidden style={[styles.face, { backgroundColor: ground }]}>
        <UserRound color={color} size={24} />
      </View>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  face: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22 },
});
