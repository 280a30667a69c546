import { useState } from 'react';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { BuilderProject } from './builderStats';

interface ProjectChoiceProps {
  /** What stands there while none is chosen. */
  placeholder: string;
  projects: readonly BuilderProject[];
  value: string;
  onChange: (id: string) => void;
}

const nameOf = ({ name, id }: BuilderProject): string => name || id;

/** One of a builder’s projects, from a list that opens below. */
export const ProjectChoice = ({ placeholder, projects, value, onChange }: ProjectChoiceProps) => {
  const [isOpen, setOpen] = useState(false);
  const Chevron = isOpen ? ChevronUp : ChevronDown;
  const chosen = projects.find(({ id }) => id === value);
  const choose = (id: string): void => {
    setOpen(false);
    onChange(id);
  };
  return (
    <View style={styles.choice}>
      <PressArea
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setOpen(!isOpen)}
        style={styles.row}
        testID="exportProject"
      >
        <RoleText numberOfLines={1} style={styles.name}>
          {chosen ? nameOf(chosen) : placeholder}
        </RoleText>
        <Chevron color={ROLES.light.quiet} size={20} />
      </PressArea>
      {isOpen &&
        projects.map((project) => (
          <PressArea
            key={project.id}
            accessibilityRole="radio"
            accessibilityState={{ checked: project === chosen }}
            onPress={() => choose(project.id)}
            style={[styles.row, project === chosen && styles.chosen]}
            testID={`project_${project.id}`}
          >
            <RoleText style={[styles.name, project === chosen && styles.chosenName]}>
              {nameOf(project)}
            </RoleText>
          </PressArea>
        ))}
    </View>
  );
};

const styles = StyleSheet.create({
  choice: { borderWidth: 1, borderRadius: 8, borderColor: ROLES.light.line, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 12 },
  name: { flex: 1 },
  chosen: { backgroundColor: ROLES.light.accent },
  chosenName: { color: ROLES.light.card },
});
