import type { ReactElement, ReactNode } from 'react'
import { View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native'

const TableRow = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[{ flexDirection: 'row' }, style]} />
)

const TableCell = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[{ justifyContent: 'center' }, style]} />
)
/** No screen uses these names. */
export { TableCell as TableFooterCell, TableCell as TableHeaderCell }

interface TableProps<HeaderCell extends { width: number }, Cell, FooterCell> {
  /** One cell for each column, whose width it gives. */
  headerData: readonly HeaderCell[]
  renderHeaderCell: (cell: HeaderCell, index: number) => ReactNode
  data: readonly (readonly Cell[])[]
  /** A row may have too few cells. */
  renderCell: (cell: Cell | undefined, rowIndex: number, columnIndex: number) => ReactNode
  footerData?: readonly FooterCell[]
  renderFooterCell?: (cell: FooterCell | undefined, index: number) => ReactNode
  /** Stands between the body and the footer. */
  footerSeparator?: ReactElement
  /** Of every row, header and footer included. */
  rowStyle?: StyleProp<ViewStyle>
  headerRowStyle?: StyleProp<ViewStyle>
  /** Of every second row of the body. */
  alternateRowStyle?: StyleProp<ViewStyle>
  footerRowStyle?: StyleProp<ViewStyle>
}

/** A small grid of fixed columns. */
export function Table<HeaderCell extends { width: number }, Cell, FooterCell = never>({
  headerData,
  renderHeaderCell,
  data,
  renderCell,
  footerData,
  renderFooterCell,
  footerSeparator,
  rowStyle,
  headerRowStyle,
  alternateRowStyle,
  footerRowStyle,
}: TableProps<HeaderCell, Cell, FooterCell>) {
  const renderRow = (renderColumn: (column: number, header: HeaderCell) => ReactNode) =>
    headerData.map((header, column) => (
      <TableCell key={column} style={{ width: header.width }}>
        {renderColumn(column, header)}
      </TableCell>
    ))
  return (
    <View>
      <TableRow style={[rowStyle, headerRowStyle]}>
        {renderRow((column, header) => renderHeaderCell(header, column))}
      </TableRow>
      {data.map((row, index) => (
        <TableRow key={index} style={[rowStyle, index % 2 === 1 && alternateRowStyle]}>
          {renderRow(column => renderCell(row[column], index, column))}
        </TableRow>
      ))}
      {footerSeparator}
      {footerData && renderFooterCell && (
        <TableRow style={[rowStyle, footerRowStyle]}>
          {renderRow(column => renderFooterCell(footerData[column], column))}
        </TableRow>
      )}
    </View>
  )
}
