/*
 * Starts a feedback mail through `sendMail` and turns its rejection into an alert, so callers need
 * no error handling.
 */
import { showAlert } from '@/platform/alert'
import { addresses } from '@/platform/config'
import { sendMail } from './externalLinks'

/** Opens a mail draft to the makers. Never rejects. */
export async function sendFeedBack(): Promise<void> {
  try {
    // The `await` matters: without it a rejection would slip past the `catch` and no alert would
    // show.
    await sendMail({
      to: addresses.support,
      subject: 'User Feedback',
      body: 'Thank you for sharing your comments or suggestions.',
    })
  } catch {
    showAlert(
      'No email app detected',
      'It seems that an email app could not be found on your device, it is necessary to install one to send your feedback.',
      [{ text: 'OK', style: 'cancel' }],
      { cancelable: false },
    )
  }
}
