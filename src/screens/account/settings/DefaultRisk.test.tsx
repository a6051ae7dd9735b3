import { fireEvent, render, screen } from '@testing-library/react'
import { logout } from '@/state/account/signIn'
import { RISK_TEXT_BOX } from '@/ui/testIds'
import { DefaultRisk } from './DefaultRisk'
import { useSettings, type SettingsProps } from './useSettings'

jest.mock('@/state/account/signIn', () => ({ logout: jest.fn(() => new Promise(() => {})) }))

const type = (value: string) => fireEvent.change(screen.getByTestId(RISK_TEXT_BOX), { target: { value } })

test('an amount is saved also when the screen goes before the field has lost the focus', () => {
  const onSetDefaultRisk = jest.fn()
  const props = { isFocus: true, setIsFocus: jest.fn(), defaultRisk: '7', onSetDefaultRisk }
  const { unmount } = render(<DefaultRisk {...props} />)
  type('1250')
  unmount()
  expect(onSetDefaultRisk.mock.calls).toEqual([['1250']])
})

test('an amount that is being typed is saved as its user signs out, before the phone tells of the focus', () => {
  jest.spyOn(HTMLElement.prototype, 'blur').mockImplementation()
  const setSettings = jest.fn(async () => {})
  const props = { userId: 'ann', timezone: '', regions: [], setSettings, onSetGlobalLoading: jest.fn() }
  function Rows() {
    const settings = useSettings(props as unknown as SettingsProps)
    return (
      <>
        <DefaultRisk {...settings} isFocus={settings.focusInput} setIsFocus={settings.setFocusInput} />
        <button onClick={settings.onLogOut}>Log Out</button>
      </>
    )
  }
  render(<Rows />)
  fireEvent.click(screen.getByText('Default Risk'))
  type('1250')
  fireEvent.click(screen.getByText('Log Out'))
  expect(logout).toHaveBeenCalled()
  expect(setSettings.mock.calls).toEqual([['ann', { defaultRisk: '1250' }]])
})
