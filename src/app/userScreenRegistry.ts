export { Delete } from '@/screens/account/delete/Delete'
