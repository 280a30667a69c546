/*
 * Collects a document and the details asked for with it, and sends both for one payee. The
 * questions and the accepted documents come from settings in the store, while the chosen file and
 * the typed answers stay in local state. Sending first has the fields check themselves, then
 * dispatches the upload and waits for its promise. After a failure the form keeps its file and
 * answers, so the payer can send again.
 */
import { useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import type { PickedDocument } from '@tavreno/common/platform/documentPicker';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { useRevealedField } from '@tavreno/common/ui/screens/useRevealedField';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { PayeeRequest } from '../state/pocTypes';
import { AcceptedDocumentsStrip } from './AcceptedDocumentsStrip';
import { DocumentFormField, type DocumentFormFieldHandle } from './DocumentFormField';
import { documentStrings } from './documentStrings';
import { DocumentUploadActions } from './DocumentUploadActions';
import { DocumentUploadSelector } from './DocumentUploadSelector';
import { handleFilePick } from './handleFilePick';
import { PickedFileRow } from './PickedFileRow';

interface DocumentUploadFormProps {
  /**
   * Picks the questions and the accepted documents. For an id that the settings don't list, only
   * the file is asked for.
   */
  rentTypeId: number;
  /** Whose payment it is for. */
  payee: PayeeRequest;
  /**
   * Called when the upload has succeeded, not when it is sent.
   */
  onUploaded: () => void;
}

/** What our settings ask for, and the document itself. */
export const DocumentUploadForm = ({ rentTypeId, payee, onUploaded }: DocumentUploadFormProps) => {
  const dispatch = useDispatch();
  const { accent } = useRoles();
  const { scrollView, innerView } = useRevealedField();
  const { formFields, supportingDocuments, title } = useSuiteSelector(
    DocumentUploadSelector.getFormScreenConfig,
  );
  const isUploading = useSuiteSelector(DocumentUploadSelector.isDocumentUploading);
  const [file, setFile] = useState<PickedDocument>();
  // Answers by fieldName. A field that was never typed in has no entry, so it is missing from the
  // upload instead of going as an empty text.
  const [details, setDetails] = useState<Readonly<Record<string, string>>>({});
  // The fields that are drawn now, by name. They stand in a ref because adding or removing one
  // needs no new render.
  const fields = useRef(new Map<string, DocumentFormFieldHandle>());

  const choose = async (): Promise<void> => {
    Keyboard.dismiss();
    const chosen = await handleFilePick(dispatch);
    // Who looks again and finds nothing better keeps what was there.
    if (chosen) setFile(chosen);
  };
  const send = (): void => {
    // Each of them is marked.
    const verdicts = [...fields.current.values()].map((field) => field.validateField());
    // Decided only after the map has run to its end; every() would stop at the first wrong answer
    // and leave later ones unmarked. Verdicts of true, false, false send nothing. Without
    // questions the list is empty, and the file alone decides.
    if (!file || verdicts.includes(false)) return;
    Keyboard.dismiss();
    // The empty second handler keeps a failed upload from ending as an unhandled rejection.
    // Standing beside onUploaded, it doesn't swallow what onUploaded itself throws.
    createPromiseDispatch(DocumentUploadActions.uploadDocument, dispatch, { ...payee, file, details }).then(
      onUploaded,
      () => {},
    );
  };

  return (
    <ScrollView
      ref={scrollView}
      contentContainerStyle={styles.form}
      innerViewRef={innerView}
      keyboardShouldPersistTaps="handled"
      testID="documentUploadForm"
    >
      <RoleText kind="heading">{textOf(title) || documentStrings.formTitle}</RoleText>
      {formFields[rentTypeId]?.map((field) => (
        <DocumentFormField
          key={field.fieldName}
          ref={(handle) => {
            if (!handle) return undefined;
            fields.current.set(field.fieldName, handle);
            // Takes the handle out when the field goes, for instance when another rentTypeId
            // brings other questions. Otherwise send would still ask a field that nobody can see.
            return () => void fields.current.delete(field.fieldName);
          }}
          formField={field}
          onChangeText={(name, text) => setDetails((before) => ({ ...before, [name]: text }))}
          value={details[field.fieldName]}
        />
      ))}
      <AcceptedDocumentsStrip
        documents={supportingDocuments.documents[rentTypeId] ?? []}
        title={textOf(supportingDocuments.title) || documentStrings.supporting}
      />
      <PressArea
        disabled={isUploading}
        onPress={() => void choose()}
        style={[styles.choose, { borderColor: accent }]}
        testID="documentUploadChoose"
      >
        <RoleText kind="button" tone="accent">
          {file ? documentStrings.chooseAnother : documentStrings.choose}
        </RoleText>
        <RoleText kind="note" tone="quiet">
          {documentStrings.kinds}
        </RoleText>
      </PressArea>
      <PickedFileRow file={file} onRemove={() => setFile(undefined)} />
      <PrimaryButton
        disabled={!file}
        isBusy={isUploading}
        onPress={send}
        testID="documentUploadSend"
        title={documentStrings.send}
      />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  form: { gap: 16, paddingHorizontal: 24, paddingBottom: 16 },
  choose: {
    alignItems: 'center',
    gap: 4,
    paddingVertical: 16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 12,
  },
});
