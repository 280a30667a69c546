/*
 * Plays the two steps of handing in a broker's certificate: a PDF is uploaded and answered with
 * the details read from it, then those details are sent back and saved for the person. Nothing is
 * stored at the upload, so the second call has to carry all the details itself. The certificate
 * choice can make that second step fail.
 */
import { Hono } from 'hono';
import type { ChoiceTable } from '../../choice';
import { addressOf } from '../addressOf';
import { refuse } from '../loggedIn';
import { saveRegistration } from '../reraRegistrations';
import { personOf, type State } from '../state';

export const choices: ChoiceTable = {
  certificate: {
    title: 'A broker’s certificate',
    options: { '': 'is accepted', refused: 'is refused' },
  },
};

interface Certificate {
  absolute_url?: string;
  rera_number?: string;
  state?: string;
  end_date?: string;
}

/**
 * Goes out as text with the upload and comes back as end_date, so it has to stay in a form that
 * Date.parse can read.
 */
const VALID_UNTIL = '31 March 2029';

/** Reads a broker's certificate, and keeps what it says. */
export const rera = (state: State) =>
  new Hono()
    .post('/media/api/v1/documents', async (c) => {
      const { media } = await c.req.parseBody();
      // A text field or an absent one is no File and is refused. The ending is compared exactly,
      // so 'a.PDF' is refused too. The content isn't read: each accepted file gets the same
      // details.
      if (!(media instanceof File) || !media.name.endsWith('.pdf'))
        return c.json({ message: 'This is no PDF file' }, 400);
      return c.json({
        absolute_url: addressOf(c, `media/documents/${encodeURIComponent(media.name)}`),
        rera_number: 'A02400005678',
        state: 'Telangana',
        end_date: VALID_UNTIL,
      });
    })
    .get('/media/documents/:name', (c) => c.text(`Here lies ${c.req.param('name')}.`))
    .post('/login/api/v1/rera-certificate', async (c) => {
      const [, token] = /login_auth_token=([^;]+)/.exec(c.req.header('cookie') ?? '') ?? [];
      const person = personOf(state, token);
      if (!person) return refuse(c);
      if (state.choice('certificate') === 'refused')
        return c.json({ error_message: 'This certificate has expired. Please send a valid one.' }, 422);
      // The field state is renamed here, since it would otherwise hide the backend's state that
      // saveRegistration needs.
      const {
        absolute_url = '',
        rera_number = '',
        state: name = '',
        end_date = '',
      } = await c.req.json<Certificate>();
      // The end date is kept as milliseconds, not as the text that was sent.
      saveRegistration(state, person, {
        rera_id: rera_number,
        polygon_name: name,
        valid_thru: Date.parse(end_date),
        verification_link: absolute_url,
      });
      return c.json({ message: 'Your certificate is saved' });
    });
