// What the comparison tables offer to the outside. Add one export line for each builder file.
export {}
