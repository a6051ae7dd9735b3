import { betReportQuery } from '@/services/queries/product'
import { askProduct } from '@/services/requests/askProduct'
import { orNeutral } from '../account/orNeutral'

interface BetReport {
  to: string
  subject: string
  message: string
}

/** Has the product service mail a report about a tracked bet; false when it was not sent. It names the user's address. */
export const sendBetReport = (report: BetReport): Promise<boolean> =>
  orNeutral(false, [{}, 'sendBetReport', 'betReportQuery'], async () => {
    const answer = await askProduct<{ success?: boolean }>('sendReport', betReportQuery, report)
    return answer?.success ?? false
  })
