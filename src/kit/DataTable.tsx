import { Component, type KeyboardEvent, type ReactNode, useRef, useState } from 'react'
import IconFailure from '~icons/mingcute/unlink-2-line'
import { getString } from '@/languages/strings'
import { isListOf, isObject } from '@/store/record-checks'
import styles from './data-table.module.css'
import { UserDataGridView } from './Grids'
import { RowName } from './IconButton'
import { Pager } from './Pager'
import { SkeletonPlaceholder } from './SkeletonPlaceholder'
import { StandardButton } from './StateButton'
import { stepFocus, whereKeysPoint } from './step-focus'
import { useKeptFocus } from './use-kept-focus'

export interface Column<Row> {
  /** The field that it shows, unless it draws its cells itself. */
  key: string
  title?: string
  /** A track of the grid, such as "80px" or "1fr". */
  width: string
  /** Begins at the left, as the first column does; buttons stand in the middle. */
  isText?: boolean
  render?: (row: Row) => ReactNode
}

interface Pages {
  pageCount: number
  /** Counted from 1. */
  current: number
  onChange: (page: number) => void
}

interface DataTableProps<Row> {
  columns: Column<Row>[]
  /** What a row is called. Its buttons say so. */
  nameOf?: (row: Row) => string
  /** Nothing when it could not be read. */
  dataSource?: Row[]
  pageSize: number
  /** Placeholders stand in for the rows. */
  isLoading?: boolean
  /** Other rows are on their way: those that there are can be seen, but not used. */
  isRefreshing?: boolean
  /** Of a list that comes page by page; else the table divides its rows itself. */
  serverPages?: Pages
  /** Shown in place of rows when there are none. */
  whenEmpty?: ReactNode
  /** What the user can do about a list that is not there. */
  onRetry?: () => void
}

const ErrorView = ({ onRetry }: { onRetry?: () => void }) => (
  <div role="alert" className={styles.message}>
    <IconFailure />
    <strong>{getString('数据表格加载失败')}</strong>
    <p>{getString('数据源可能存在问题或格式不正确，请检查数据格式是否符合要求')}</p>
    {onRetry && <StandardButton text={getString('重新加载数据')} onClick={onRetry} />}
  </div>
)

interface BoundaryProps {
  dataSource: unknown
  onRetry?: () => void
  children: ReactNode
}

interface BoundaryState {
  hasError: boolean
  dataSource?: unknown
}

/** Keeps a row that can't be drawn from taking the page along. Another list, or a retry, gets a new chance. */
class DataTableErrorBoundary extends Component<BoundaryProps, BoundaryState> {
  override state: BoundaryState = { hasError: false }

  static getDerivedStateFromError = () => ({ hasError: true })

  static getDerivedStateFromProps = ({ dataSource }: BoundaryProps, state: BoundaryState) =>
    dataSource === state.dataSource ? null : { hasError: false, dataSource }

  override render(): ReactNode {
    const { onRetry, children } = this.props
    const retry = () => {
      this.setState({ hasError: false })
      onRetry!()
    }
    return this.state.hasError ? <ErrorView onRetry={onRetry && retry} /> : children
  }
}

const cellOf = <Row extends object>({ key, render }: Column<Row>, row: Row): ReactNode =>
  render ? render(row) : String((row as Record<string, unknown>)[key] ?? '')

type RowsProps<Row> = Pick<DataTableProps<Row>, 'columns' | 'nameOf'> & { rows: Row[] }

function Rows<Row extends { id: string }>({ columns, nameOf, rows }: RowsProps<Row>) {
  return rows.map(row => (
    <div key={row.id} role="row" className={styles.row}>
      <RowName value={nameOf?.(row) ?? ''}>
        {columns.map(column => (
          <div key={column.key} role="cell" data-text={column.isText}>
            {cellOf(column, row)}
          </div>
        ))}
      </RowName>
    </div>
  ))
}

const Placeholders = ({ count }: { count: number }) =>
  Array.from({ length: count }, (_, i) => (
    <div key={i} className={styles.row}>
      <SkeletonPlaceholder width={220} height={20} />
    </div>
  ))

/** The rows to be seen, and which page they make. */
function usePages<Row>(rows: Row[], pageSize: number, serverPages?: Pages): Pages & { shown: Row[] } {
  const [chosen, choose] = useState(1)
  if (serverPages) return { ...serverPages, shown: rows }
  const pageCount = Math.ceil(rows.length / pageSize)
  // The list may have become shorter.
  const current = Math.max(1, Math.min(chosen, pageCount))
  return { pageCount, current, onChange: choose, shown: rows.slice((current - 1) * pageSize, current * pageSize) }
}

/** The arrow keys lead from a button to those beside it, so that nobody has to pass all of a row to get to the next. */
function stepThroughCells(event: KeyboardEvent<HTMLElement>): void {
  const buttons = event.currentTarget.querySelectorAll<HTMLElement>('[role=cell] button:enabled:not(li *)')
  const focused = Array.from(buttons).find(button => button === event.target)
  // An open menu takes them for itself.
  if (focused && focused.ariaExpanded !== 'true') stepFocus(event, Array.from(buttons), whereKeysPoint)
}

/** Lists works of any kind, some on each page. What is no list of records is told as an error. */
export function DataTable<Row extends { id: string }>(props: DataTableProps<Row>) {
  const { columns, dataSource, pageSize, isLoading, isRefreshing, whenEmpty, onRetry } = props
  const isList = isListOf(dataSource, isObject)
  const { shown, ...pages } = usePages(isLoading || !isList ? [] : dataSource!, pageSize, props.serverPages)
  const table = useRef<HTMLDivElement>(null)
  const keptFocus = useKeptFocus(table, '[role=row]')
  if (!isLoading && !isList) return <ErrorView onRetry={onRetry} />
  const isEmpty = !isLoading && !shown.length
  return (
    <DataTableErrorBoundary dataSource={dataSource} onRetry={onRetry}>
      <div
        ref={table}
        role="table"
        tabIndex={-1}
        aria-busy={isLoading || isRefreshing}
        className={styles.table}
        inert={isRefreshing}
        onKeyDown={stepThroughCells}
        {...keptFocus}
      >
        <UserDataGridView columns={columns}>
          <div role="row" className={styles.head}>
            {columns.map(({ key, title, isText }) => (
              <div key={key} role="columnheader" data-text={isText}>
                {title}
              </div>
            ))}
          </div>
          {isLoading && <Placeholders count={pageSize} />}
          <Rows columns={columns} nameOf={props.nameOf} rows={shown} />
        </UserDataGridView>
      </div>
      <div role="status" className={isEmpty ? styles.message : styles.silent}>
        {isEmpty && whenEmpty}
      </div>
      <Pager {...pages} />
    </DataTableErrorBoundary>
  )
}
