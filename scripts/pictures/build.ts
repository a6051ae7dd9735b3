import { writeOutlines } from './outlines'

void writeOutlines()
