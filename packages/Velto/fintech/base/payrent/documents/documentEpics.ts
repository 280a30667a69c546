/*
 * Asks the back end whether a payment needs a document, and sends the document when it does. Both
 * requests build their body from the same payment data, so they speak of the same payee. The check
 * leaves the payment gateway in the store; the upload ends in a success action, or in a failure
 * action and a toast.
 */
import { map } from 'rxjs';
import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';
import { encryptRequestedBody } from '@tavreno/common/frame/network/sealing/sealedRequests';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { Refused } from '../../shared/Refused';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { beneficiaryLimitBody } from '../payment/paymentBodies';
import { POCActions } from '../state/POCActions';
import { documentStrings } from './documentStrings';
import { DocumentUploadActions, type DocumentCheck } from './DocumentUploadActions';

const documentCheckUrl = (): string => rentPayUrl('v1/documents/check');
const documentUploadUrl = (): string => rentPayUrl('v1/documents');

/** Throws when the answer doesn't say whether a document is needed: nobody pays on a guess. */
const readCheck = (answer: unknown): DocumentCheck => {
  const { uploadRequired, paymentGateway } = fieldsOf(fieldsOf(answer).data);
  if (typeof uploadRequired !== 'boolean') throw new Error('Nobody says whether a document is needed');
  // An empty gateway becomes undefined, and that is what setPaymentGateway then gets.
  return { uploadRequired, paymentGateway: textOf(paymentGateway) || undefined };
};

const checkIfDocumentExists = suiteRequest({
  on: DocumentUploadActions.checkIfDocumentExists,
  request: ({ payload }, state, { ajax }) =>
    ajax
      .post(
        documentCheckUrl(),
        encryptRequestedBody(beneficiaryLimitBody(payload, state), state),
        headersWithAuthToken(state),
      )
      .pipe(map(({ response }) => ({ response: readCheck(response) }))),
  done: ({ paymentGateway }) => POCActions.setPaymentGateway(paymentGateway),
});

/**
 * The body of the answer carries this text as its own status. It is compared as it stands, so
 * "4XX" is a refusal, and so would "200" be.
 */
const ACCEPTED = '2XX';

const uploadDocument = suiteRequest({
  on: DocumentUploadActions.uploadDocument,
  // A second press sends nothing.
  overlap: 'first',
  request: ({ payload: { file, details, ruPayAgainCardDetails } }, state, { ajax }) => {
    const payment = beneficiaryLimitBody({ ruPayAgainCardDetails }, state);
    const form = new FormData();
    // The fields and the file are two parts of one form: sealed JSON under "request", the picked
    // content under "document".
    form.append('request', JSON.stringify(encryptRequestedBody({ ...payment, details }, state)));
    form.append('document', file.content);
    return ajax.post<unknown>(documentUploadUrl(), form, headersWithAuthToken(state)).pipe(
      map(({ response }) => {
        // Throwing inside map turns an answer that arrived well into an error of the stream, so a
        // refusal takes the same way as a broken connection.
        if (fieldsOf(response).statusCode !== ACCEPTED) throw new Refused(textOf(fieldsOf(response).message));
        return { response };
      }),
    );
  },
  done: (answer) => DocumentUploadActions.uploadDocumentSuccess(answer),
  // The back end's own message is shown if it refused and gave one; other errors and empty
  // messages get our wording.
  failed: (error) => [
    DocumentUploadActions.uploadDocumentFailure(error),
    showNewToast((error instanceof Refused && textOf(error.reason)) || documentStrings.notSent),
  ],
});

export const documentEpics = [checkIfDocumentExists, uploadDocument];
