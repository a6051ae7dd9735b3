import type { ComponentType } from 'react'

/** Gives a component further properties, worked out from those it is drawn with. */
export function withProps<Given extends object, Added extends object>(getProps: (props: Given) => Added) {
  return function wrap<Props extends object>(Component: ComponentType<Props>) {
    return function WithProps(props: Omit<Props, keyof Added> & Given) {
      return <Component {...(props as unknown as Props)} {...getProps(props)} />
    }
  }
}
