/*
 * Shows the chosen project in a row that opens and closes a list of projects below it. Only
 * whether the list is open is kept here; the chosen id comes in as value and a new one goes out
 * through onChange, so the parent has to store it. Names that occur twice are told apart by their
 * ids: two projects called Palm Heights with ids 7 and 8 read "Palm Heights - 7" and "Palm Heights
 * - 8".
 */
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
  /**
   * Called on each opening but not on closing, which lets the parent load the projects when they
   * are about to be seen.
   */
  onOpen: () => void;
  /** The list stands there. */
  onShown?: () => void;
}

/** With its number where another has the same name. */
const labelOf = ({ name, id }: BuilderProject, all: readonly BuilderProject[]): string =>
  !name || all.some((other) => other.name === name && other.id !== id)
    ? [name, id].filter(Boolean).join(' - ')
    : name;

/** One of a builder’s projects, from a list that opens below. */
export const ProjectChoice = ({
  placeholder,
  projects,
  value,
  onChange,
  onOpen,
  onShown,
}: ProjectChoiceProps) => {
  const [isOpen, setOpen] = useState(false);
  const Chevron = isOpen ? ChevronUp : ChevronDown;
  // Undefined while value is empty or its project isn't in the list, and then the placeholder is
  // shown. The rows below compare by identity, which works because chosen is taken from this same
  // array.
  const chosen = projects.find(({ id }) => id === value);
  const toggle = (): void => {
    if (!isOpen) onOpen();
    setOpen(!isOpen);
  };
  // Choosing closes the list as well, even when the same project is pressed again; onChange is
  // called then too.
  const choose = (id: string): void => {
    setOpen(false);
    onChange(id);
  };
  return (
    <View style={styles.choice}>
      <PressArea
        accessibilityState={{ expanded: isOpen }}
        onPress={toggle}
        style={styles.row}
        testID="exportProject"
      >
        <RoleText numberOfLines={1} style={styles.name}>
          {chosen ? labelOf(chosen, projects) : placeholder}
        </RoleText>
        <Chevron color={ROLES.light.quiet} size={20} />
      </PressArea>
      {isOpen && (
        <View onLayout={onShown}>
          {projects.map((project) => (
            <PressArea
              key={project.id}
              accessibilityRole="radio"
              accessibilityState={{ checked: project === chosen }}
              onPress={() => choose(project.id)}
              style={[styles.row, project === chosen && styles.chosen]}
              testID={`project_${project.id}`}
            >
              <RoleText style={[styles.name, project === chosen && styles.chosenName]}>
                {labelOf(project, projects)}
              </RoleText>
            </PressArea>
          ))}
          {!projects.length && (
            <RoleText style={styles.none} tone="quiet">
              No projects have come yet.
            </RoleText>
          )}
        </View>
      )}
    </View>
  );
};

/**
 * The hidden overflow keeps the filled background of a chosen row inside the rounded border.
 */
const styles = StyleSheet.create({
  choice: { borderWidth: 1, borderRadius: 8, borderColor: ROLES.light.line, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 12 },
  name: { flex: 1 },
  none: { padding: 12 },
  chosen: { backgroundColor: ROLES.light.accent },
  chosenName: { color: ROLES.light.card },
});
