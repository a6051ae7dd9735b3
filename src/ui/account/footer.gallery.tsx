/*
 * Gives the footer as a titled entry, drawn without an outer style.
 */
import { Footer } from './Footer'

export const title = 'Footer'
export const render = () => <Footer />
