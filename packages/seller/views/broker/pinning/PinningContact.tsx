/*
 * Offers one tag for each person under the team's buy listings, and reports the profile_uuid of
 * the one pressed. The parent keeps the choice and passes it back as uuid.
 */
import { StyleSheet, View } from 'react-native';
import { useTeam } from '../../shared/useTeam';
import { PINNING_TEXTS } from './PINNING_TEXTS';
import { RequiredLabel } from './RequiredLabel';
import { Tag } from './Tag';

interface PinningContactProps {
  uuid: string;
  onChange: (uuid: string) => void;
}

/** Whom buyers reach about a project: the broker, or somebody of the team. */
export const PinningContact = ({ uuid, onChange }: PinningContactProps) => {
  const people = Object.values(useTeam().listings.buy);
  // With one person or none there is nothing to choose, so the whole section is left out and the
  // parent's uuid stays as it was.
  if (people.length < 2) return null;
  return (
    <View style={styles.section}>
      <RequiredLabel label={PINNING_TEXTS.WHO_IS_CONTACTED} />
      <View accessibilityRole="radiogroup" style={styles.people}>
        {people.map(({ profile_uuid: id, name }) => (
          <Tag key={id} onPinningPressed={onChange} pinningValue={id} selectDuration={uuid} text={name} />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { rowGap: 12 },
  people: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
