/*
 * Edits the remote configuration of the bundle whose root is chosen, in three ways: checkboxes,
 * selects and raw JSON. They work on one record, read with configOf and replaced as a whole with
 * setConfig. None of the three subscribes to a store, so they show a new value when ConfigPanel
 * renders them again.
 */
import { useState } from 'react';
import { BUNDLE_KEYS } from '../../packages/common/frame/start/BundleInfo';
import { choices, parseRecord } from './choices';
import { findRoot } from './roots';
import { configOf, setConfig } from './session';
import { useStore } from './store';

/** What of it is switched most. */
const SWITCHES: Readonly<Record<string, Readonly<Record<string, string>>>> = {
  [BUNDLE_KEYS.SELLER]: {
    show_new_listings_screen: 'Brokers have the new listings screen',
    lqs_exp: '… with the quality score of their listings',
    lcs_owner_dashboard: 'Owners choose among their listings in a row on the home',
    self_upload_rn: 'Owners post a home in the app',
    new_locality_screen: '… and choose a landmark in its locality, and its place on the map',
    landmark_as_locality_exp: '… and a landmark may stand for a locality that nobody knows',
    skip_or_screen: 'Owners pay a package without the review of its order',
    enable_activations_flow: 'Brokers who haven’t paid need activations',
  },
};

/** What has more than two ways, the usual one first. */
const VARIANTS: Readonly<Record<string, Readonly<Record<string, readonly string[]>>>> = {
  [BUNDLE_KEYS.SELLER]: { package_ui_exp: ['default', 'variantA', 'variantB'] },
};

/**
 * A name missing from the record shows the first variant, which is why the usual one must lead its
 * list. Spreading the old record keeps the other names, since setConfig is handed a full record.
 */
const ConfigVariants = ({ bundleKey }: { bundleKey: string }) => {
  const config = configOf(bundleKey);
  return Object.entries(VARIANTS[bundleKey] ?? {}).map(([name, values]) => (
    <label key={name}>
      {name}{' '}
      <select
        value={String(config[name] ?? values[0])}
        onChange={({ target }) => setConfig(bundleKey, { ...config, [name]: target.value })}
      >
        {values.map((value) => (
          <option key={value}>{value}</option>
        ))}
      </select>
    </label>
  ));
};

/**
 * Comparing as text lets both true and "true" count as on, while a missing name becomes
 * "undefined" and counts as off. A click writes the text "true" or "false", not a boolean.
 */
const ConfigSwitches = ({ bundleKey }: { bundleKey: string }) => {
  const config = configOf(bundleKey);
  return Object.entries(SWITCHES[bundleKey] ?? {}).map(([name, label]) => (
    <label key={name}>
      <input
        type="checkbox"
        checked={String(config[name]) === 'true'}
        onChange={({ target }) => setConfig(bundleKey, { ...config, [name]: String(target.checked) })}
      />{' '}
      {label}
    </label>
  ));
};

/**
 * Keeps a draft that reaches the configuration on Save. It is parsed at each render, so the
 * mistake and the disabled button follow the typing. Blank text parses as {} and so saves an empty
 * record.
 */
const ConfigForm = ({ bundleKey }: { bundleKey: string }) => {
  const [text, setText] = useState(() => JSON.stringify(configOf(bundleKey), null, 2));
  const parsed = parseRecord(text);
  return (
    <form
      onSubmit={(event) => {
        // Without this the browser would submit the form itself and load the page anew.
        event.preventDefault();
        if ('value' in parsed) setConfig(bundleKey, parsed.value);
      }}
    >
      <textarea
        aria-label="Remote configuration"
        rows={4}
        spellCheck={false}
        value={text}
        onChange={({ target }) => setText(target.value)}
      />
      {'mistake' in parsed && <p role="alert">{parsed.mistake}</p>}
      <button disabled={'mistake' in parsed}>Save</button>
      <p className="hint">The bundle asks for it each time it opens.</p>
    </form>
  );
};

/**
 * Shows nothing for the home screen or a root without a key. The form's own key is the
 * configuration as text: after a checkbox changes it, the form mounts afresh with the new JSON,
 * and a draft that wasn't saved is dropped.
 */
export const ConfigPanel = () => {
  const root = findRoot(useStore(choices).root);
  if (!root?.key) return null;
  return (
    <details>
      <summary>Remote configuration of {root.title}</summary>
      <ConfigSwitches bundleKey={root.key} />
      <ConfigVariants bundleKey={root.key} />
      <ConfigForm key={JSON.stringify(configOf(root.key))} bundleKey={root.key} />
    </details>
  );
};
