/*
 * Draws the choices for taking leads along: category, services, period and, for sellers with
 * projects, a project. It keeps no state of its own: a press hands `choose` only the field that
 * changed, and the new value comes back through `choices`. What is shown follows from those
 * values, as the category decides which services are offered and a custom period brings up the
 * date fields.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FilterTagGroup } from '../../../shared/FilterTagGroup';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { DateFields } from './DateFields';
import { EXPORT } from './EXPORT';
import { isCustomDateSelected } from './exportPeriod';
import { ProjectChoice } from './ProjectChoice';
import { isCommercialCategory, type useExportChoices } from './useExportChoices';

const { TAG_TYPE_RADIO, TIME_PERIOD } = SELLER_CONSTANTS;
const {
  COMMERCIAL_SERVICE_TYPES,
  COMMERCIAL_SERVICE_TYPES_DISPLAY,
  PROPERTY_CATEGORY_TYPES,
  PROPERTY_CATEGORY_TYPES_ID,
  SERVICE_TYPE,
  SERVICE_TYPE_DISPLAY,
} = EXPORT;

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <RoleText kind="button">{title}</RoleText>
    {children}
  </View>
);

/**
 * Extends what `useExportChoices` returns, so a screen can spread the hook’s whole result into the
 * form.
 */
interface ExportFormProps extends ReturnType<typeof useExportChoices> {
  /** What stands for no project. */
  noProject: string;
  /** The projects to choose from stand there, below all else. */
  onProjectsShown?: () => void;
}

/** Which leads are taken along: of which sector, services and days. */
export const ExportForm = ({
  choices,
  choose,
  hasProjects,
  projects,
  loadProjects,
  noProject,
  onProjectsShown,
}: ExportFormProps) => {
  const { category, services, span, project } = choices;
  const isCommercial = isCommercialCategory(category);
  // Values and words have to switch together, since they are matched by position. Commercial
  // property offers two services, homes offer three.
  const tags: readonly string[] = isCommercial ? COMMERCIAL_SERVICE_TYPES : SERVICE_TYPE;
  // Buying is at index 1 in all of these lists, so `slice(1, 2)` leaves just that value and its
  // word.
  const texts: readonly string[] = isCommercial ? COMMERCIAL_SERVICE_TYPES_DISPLAY : SERVICE_TYPE_DISPLAY;
  // Builders only sell.
  const offered = hasProjects ? [tags.slice(1, 2), texts.slice(1, 2)] : [tags, texts];
  // The empty id means no particular project. It is an entry to choose only where `noProject` is
  // "All Projects"; with other words, such as "Choose a project", the text is a mere placeholder
  // and the list holds real projects alone.
  const none = { id: '', name: noProject };
  // If a radio group hands back an empty list, the defaults keep the present category or period,
  // so neither becomes undefined. Services have no such default and may end up empty, which
  // disables the button of `EmailLeadsScreen`. Changes to the period are spread over `span`, so
  // picking one day keeps the other.
  return (
    <>
      <Section title={EXPORT.CATEGORY_TITLE}>
        <FilterTagGroup<string>
          displayTags={PROPERTY_CATEGORY_TYPES}
          selectedTags={[category]}
          setSelectedTags={([next = category]) => choose({ category: next })}
          tagType={TAG_TYPE_RADIO}
          tags={PROPERTY_CATEGORY_TYPES_ID}
        />
      </Section>
      <Section title={EXPORT.SERVICE_TITLE}>
        <FilterTagGroup
          displayTags={offered[1]}
          selectedTags={services}
          setSelectedTags={(next) => choose({ services: next })}
          tags={offered[0]}
        />
      </Section>
      <Section title={EXPORT.TIME_PERIOD_TITLE}>
        <FilterTagGroup<string>
          displayTags={TIME_PERIOD}
          selectedTags={[span.period]}
          setSelectedTags={([period = span.period]) => choose({ span: { ...span, period } })}
          tagType={TAG_TYPE_RADIO}
          tags={TIME_PERIOD}
        />
        {isCustomDateSelected(span) && (
          <DateFields chosen={span} onChange={(days) => choose({ span: { ...span, ...days } })} />
        )}
      </Section>
      {hasProjects && (
        <Section title={EXPORT.PROJECT_ID}>
          <ProjectChoice
            onChange={(id) => choose({ project: id })}
            onOpen={() => {
              // Projects are loaded when the choice is first opened, not with the form. Once there
              // are some, opening it again asks for nothing; while the list is empty, each opening
              // asks anew.
              if (!projects.length) loadProjects();
            }}
            onShown={onProjectsShown}
            placeholder={noProject}
            projects={noProject === EXPORT.ALL_PROJECTS ? [none, ...projects] : projects}
            value={project}
          />
        </Section>
      )}
    </>
  );
};

const styles = StyleSheet.create({ section: { rowGap: 12 } });
